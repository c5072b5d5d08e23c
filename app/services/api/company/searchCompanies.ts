/*
 * Sends the search text in the body of a POST and maps what is found with companyListMapper, so
 * that offices come along.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import type { PartialCompanyDto } from "./CompanyDto"
import { companyListMapper } from "./companyListMapper"

export const searchCompanies =
  ({ searchString }: { searchString: string }) =>
  async (client: HttpClient) => {
    const response = await client.post<PartialCompanyDto[]>("/v4/companies/search", { searchString })
    return readBody("POST v4/companies/search", response, companyListMapper)
  }
