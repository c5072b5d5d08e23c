/*
 * Fetches the companies with the given keys, which travel in the body of a POST, and gives them
 * together with their offices.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import type { PartialCompanyDto } from "./CompanyDto"
import { companyListMapper } from "./companyListMapper"

export const getCompaniesByKeys = (companyKeys: string[]) => async (client: HttpClient) => {
  const response = await client.post<PartialCompanyDto[]>("/v4/companies/by-keys", { companyKeys })
  return readBody("POST v4/companies/by-keys", response, companyListMapper)
}
