/*
 * Fetches one ad by its key and maps it for a given placement.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { type CompanyAdDto, companyAdMapper } from "./companyAdMapper"
import type { CompanyAdPlacement } from "./companyAdPlacements"

/**
 * The placement isn't sent to the server; it goes only into the mapped ad, so the caller must know
 * where the ad will show.
 */
type Params = { companyAdKey: string; placement: CompanyAdPlacement }

export const getCompanyAd =
  ({ companyAdKey, placement }: Params) =>
  async (client: HttpClient) => {
    const response = await client.get<CompanyAdDto>(`v5/company-ads/${pathSegment(companyAdKey)}`)
    return readBody("GET v5/company-ads/:companyAdKey", response, (dto) => ({
      companyAd: companyAdMapper(placement)(dto),
    }))
  }
