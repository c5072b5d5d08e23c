/*
 * Puts the configuration on the server, wrapped in a `config` field, and leaves the response to
 * `readOutcome`.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

/** Replaces the user's whole configuration. */
export const updateAccountConfig = (config: object) => async (client: HttpClient) => {
  return readOutcome(await client.put("/v3/users/config", { config }))
}
