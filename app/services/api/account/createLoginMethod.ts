/*
 * Posts the given body unchanged and leaves the response to `readOutcome`.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export const createLoginMethod = (body: object) => async (client: HttpClient) => {
  return readOutcome(await client.post("/v5/account/login-methods", body))
}
