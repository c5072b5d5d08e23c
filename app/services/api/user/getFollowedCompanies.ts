/*
 * Asks for one page of followed companies and returns it with the office locations drawn from the
 * same dtos, so that one answer fills both lists.
 */
import type { PartialCompanyDtoV2 } from "../company/CompanyDto"
import { partialCompanyV2Mapper } from "../company/companyMapper"
import { extractOfficeLocations } from "../company/extractOfficeLocations"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"

type Page = { userKey: string; limit: number; offset: number }

/** Fetches a page of the companies that another user follows. */
export const getFollowedCompanies =
  ({ userKey, ...page }: Page) =>
  async (client: HttpClient) => {
    const path = `/v5/users/${pathSegment(userKey)}/companies`
    const response = await client.get<PartialCompanyDtoV2[]>(path, page)
    // The name has :userKey in place of the key itself, so it is the same for each user.
    return readBody("GET v5/users/:userKey/companies", response, (dtos) => ({
      companies: listMapper(partialCompanyV2Mapper, dtos),
      officeLocations: extractOfficeLocations(dtos),
    }))
  }
