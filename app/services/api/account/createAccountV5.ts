/*
 * Patches with the given body as it stands, and keeps just the `userKey` of the answer.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"

export const createAccountV5 = (body: object) => async (client: HttpClient) => {
  const response = await client.patch<{ userKey: string }>("/v5/create-account", body)
  return readBody("PATCH v5/create-account", response, ({ userKey }) => ({ userKey }))
}
