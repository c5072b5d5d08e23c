/*
 * Ends the connections with several companies in one request that lists their keys.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export const disconnectCompanies = (companyKeys: string[]) => async (client: HttpClient) => {
  return readOutcome(await client.put("/v4/companies/disconnect", { companyKeys }))
}
