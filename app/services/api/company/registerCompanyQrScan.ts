/*
 * Tells the server that a company's QR code was scanned, with a PUT that has no body.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"
import { companyQrPath, type CompanyQrKeys } from "./companyQrPath"

export const registerCompanyQrScan = (keys: CompanyQrKeys) => async (client: HttpClient) => {
  return readOutcome(await client.put(`${companyQrPath(keys)}/register-scan`))
}
