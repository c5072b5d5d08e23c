/*
 * Sends one search text and turns the five sections of the answer into flat lists. Hits are mapped
 * one by one, so that one that can't be read doesn't cost the others. Offers also yield companies,
 * departments and locations, which are joined to those from the sections, and `readBody` puts all
 * the lists beside `kind`.
 */
import { type PartialActivityDto, partialActivityMapper } from "../activity/partialActivityMapper"
import type { PartialCompanyDtoV2 } from "../company/CompanyDto"
import { partialCompanyV2Mapper } from "../company/companyMapper"
import { extractOfficeLocations } from "../company/extractOfficeLocations"
import { type PartialDepartmentDto, partialDepartmentMapper } from "../department/partialDepartmentMapper"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import {
  type PartialMembershipTypeDto,
  partialMembershipTypeMapper,
} from "../membership/partialMembershipTypeMapper"
import type { PartialOfferDto } from "../offer/OfferDto"
import { offerListMapper } from "../offer/offerListMapper"
import { readBody } from "../readBody"

type Section<Dto> = { hits: Dto[] }

/**
 * A section has to be there even when nothing was found: reading `hits` of a missing one throws,
 * and the whole search becomes "bad-data".
 */
type SearchResultDto = {
  activities: Section<PartialActivityDto>
  companies: Section<PartialCompanyDtoV2>
  departments: Section<PartialDepartmentDto>
  membershipTypes: Section<PartialMembershipTypeDto>
  offers: Section<PartialOfferDto>
}

/** The owners of the offers that were found come behind the companies and departments that were. */
const searchResultMapper = (dto: SearchResultDto) => {
  // Comes first because three of the lists below end with its results. A company that was found
  // and also owns a found offer may stand in `companies` twice, the hit before the owner.
  const { offers, companies, departments, locations } = offerListMapper(dto.offers.hits)
  return {
    activities: listMapper(partialActivityMapper(), dto.activities.hits),
    companies: [...listMapper(partialCompanyV2Mapper, dto.companies.hits), ...companies],
    departments: [...listMapper(partialDepartmentMapper, dto.departments.hits), ...departments],
    membershipTypes: listMapper(partialMembershipTypeMapper(), dto.membershipTypes.hits),
    officeLocations: [...extractOfficeLocations(dto.companies.hits), ...locations],
    offers,
  }
}

/**
 * Derived from the mapper, so a list that is added there appears here too. `kind` isn't part of
 * it.
 */
export type SearchResult = ReturnType<typeof searchResultMapper>

/** Finds whatever matches the text, among all that the app has lists of. */
export const searchApp =
  ({ searchString }: { searchString: string }) =>
  async (client: HttpClient) => {
    // The text travels in the body, so it needs no escaping.
    const response = await client.post<SearchResultDto>("/v5/search", { searchString })
    return readBody("POST v5/search", response, searchResultMapper)
  }
