/*
 * Deletes one login method, whose id goes through `pathSegment` before it becomes part of the
 * path.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

export const deleteLoginMethod = (id: string) => async (client: HttpClient) => {
  return readOutcome(await client.delete(`/v5/account/login-methods/${pathSegment(id)}`))
}
