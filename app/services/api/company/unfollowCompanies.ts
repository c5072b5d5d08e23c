/*
 * Stops following several companies in one request that lists their keys.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export const unfollowCompanies = (companyKeys: string[]) => async (client: HttpClient) => {
  return readOutcome(await client.put("/v4/companies/unfollow", { companyKeys }))
}
