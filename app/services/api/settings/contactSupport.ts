/*
 * Sends a message to support. Unlike with `readBody`, an answer without a body is still "ok": the
 * message has arrived, and `supportKey` is merely undefined.
 */
import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"

export type SupportMessage = { title: string; message: string }

export const contactSupport = (message: SupportMessage) => async (client: HttpClient) => {
  const response = await client.post<string>("v3/support", message)
  if (!response.ok) return getApiProblem(response)

  return { kind: "ok" as const, supportKey: response.data || undefined }
}
