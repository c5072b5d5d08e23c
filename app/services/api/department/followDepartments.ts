/*
 * Starts following several departments in one request that lists their keys.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export const followDepartments = (departmentKeys: string[]) => async (client: HttpClient) => {
  return readOutcome(await client.post("/v3/departments/follow", { departmentKeys }))
}
