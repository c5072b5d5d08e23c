/*
 * Reads the state of the QR code that the two keys name, without registering a scan, and passes on
 * nothing but `isActive`.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import { companyQrPath, type CompanyQrKeys } from "./companyQrPath"

/** Asks whether a company's QR code still counts. */
export const getCompanyQr = (keys: CompanyQrKeys) => async (client: HttpClient) => {
  const response = await client.get<{ isActive: boolean }>(companyQrPath(keys))
  return readBody("GET v4/companies/:companyKey/company-qr/:companyQrKey", response, ({ isActive }) => ({
    companyQr: { isActive },
  }))
}
