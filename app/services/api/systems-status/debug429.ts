import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

/** Asks the server for a "too many requests" answer. */
export const debug429 = async (client: HttpClient) => {
  if (__PRODUCTION__) return { kind: "ok" } as const

  return readOutcome(await client.get("v5/debug429"))
}
