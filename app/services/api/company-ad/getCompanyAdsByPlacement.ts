/*
 * Fetches the ads of one placement. The placement is used twice: it goes out with the request, and
 * companyAdMapper takes it, as the records are mapped for that placement.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { type CompanyAdDto, companyAdMapper } from "./companyAdMapper"
import type { CompanyAdPlacement } from "./companyAdPlacements"

export const getCompanyAdsByPlacement = (placement: CompanyAdPlacement) => async (client: HttpClient) => {
  const response = await client.get<CompanyAdDto[]>("v5/company-ads/by-placement", { placement })
  return readBody("GET v5/company-ads", response, (dtos) => ({
    companyAds: listMapper(companyAdMapper(placement), dtos),
  }))
}
