/*
 * Asks for one company, if need be with a certain profile, and maps the single record to a
 * detailed company and its offices.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import type { CompanyDtoV2 } from "./CompanyDto"
import { companyV2Mapper } from "./companyMapper"
import { extractOfficeLocations } from "./extractOfficeLocations"

type Keys = { companyKey: string; companyProfileKey?: string }

/** Fetches a company with everything that its page shows. */
export const getCompany =
  ({ companyKey, companyProfileKey }: Keys) =>
  async (client: HttpClient) => {
    // An empty key counts as none, and then no query is sent.
    const query = companyProfileKey ? { companyProfileKey } : undefined
    const response = await client.get<CompanyDtoV2>(`/v5/companies/${pathSegment(companyKey)}`, query)
    // extractOfficeLocations takes a list, hence the array around the record.
    return readBody("GET v5/companies/:companyKey", response, (dto) => ({
      company: companyV2Mapper(dto),
      officeLocations: extractOfficeLocations([dto]),
    }))
  }
