/*
 * Fetches the followed companies and maps them with companyListMapper, so that their offices come
 * along in a list beside them.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import type { PartialCompanyDto } from "./CompanyDto"
import { companyListMapper } from "./companyListMapper"

export const getFollowedCompanies = async (client: HttpClient) => {
  const response = await client.get<PartialCompanyDto[]>("/v4/companies/followed")
  return readBody("GET v4/companies/followed", response, companyListMapper)
}
