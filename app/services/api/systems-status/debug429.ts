import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"

/** Asks the server for a "too many requests" answer. */
export const debug429 = async (client: HttpClient) => {
  if (__PRODUCTION__) return { kind: "ok" } as const

  const response = await client.get("v5/debug429")
  return response.ok ? ({ kind: "ok" } as const) : getApiProblem(response)
}
