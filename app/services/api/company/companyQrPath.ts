/*
 * Builds the path that reading a company's QR code and registering its scan share.
 */
import { pathSegment } from "../pathSegment"

export type CompanyQrKeys = { companyKey: string; companyQrKey: string }

export const companyQrPath = ({ companyKey, companyQrKey }: CompanyQrKeys) =>
  `/v4/companies/${pathSegment(companyKey)}/company-qr/${pathSegment(companyQrKey)}`
