import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export const deleteAccount = async (client: HttpClient) => {
  return readOutcome(await client.delete("/v3/users/user"))
}
