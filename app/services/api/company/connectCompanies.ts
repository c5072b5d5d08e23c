import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

/** A connection that began with a company's QR code names it. */
type Connection = { companyKey: string; companyQrKey: string | null }

/** Shares the user's profile with companies. */
export const connectCompanies = (companies: Connection[]) => async (client: HttpClient) => {
  return readOutcome(await client.put("/v4/companies/connect", { companies }))
}
