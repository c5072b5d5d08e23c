import type { PartialCompanyDtoV2, PartialCompanyProfileDto } from "./CompanyDto"

type WithProfile = { companyProfile: PartialCompanyProfileDto }

/** Tells a company with its profile in a record of its own. */
export const isCompanyDtoV2 = (value: unknown): value is PartialCompanyDtoV2 & WithProfile => {
  const { companyKey, companyProfile } = (value ?? {}) as Partial<PartialCompanyDtoV2>
  return Boolean(companyKey && companyProfile?.companyProfileKey)
}
