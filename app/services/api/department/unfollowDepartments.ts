/*
 * Builds the request that ends the following of several departments at once; as a delete, it
 * counts as repeatable in isRepeatableRequest.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export const unfollowDepartments = (departmentKeys: string[]) => async (client: HttpClient) => {
  return readOutcome(await client.delete("/v3/departments/follow", { departmentKeys }))
}
