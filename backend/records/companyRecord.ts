/*
 * Builds company records of growing size: slim, base with the user's own flags, flat with profile
 * fields, and full. The larger ones spread the smaller, so a field added to the base reaches both
 * the flat and the full record.
 */
import type { CompanyDtoV2, PartialCompanyDto } from "../../app/services/api/company/CompanyDto"
import type { State } from "../createState"
import type { Company } from "../data/companies"
import { keysOf } from "../data/follows"

export const slimCompany = ({ companyKey, name, logo }: Company) => ({ companyKey, name, logo })

const baseCompany = (state: State, userKey: string, company: Company) => ({
  ...slimCompany(company),
  industry: company.industry,
  employeeCount: company.employeeCount,
  isPromoted: company.isPromoted,
  isFollowing: keysOf(state.companyFollows, userKey).has(company.companyKey),
  isConnected: keysOf(state.companyConnections, userKey).has(company.companyKey),
})

/** With the profile's fields beside the company's own: only companies with a profile have such a record. */
export const flatCompany = (state: State, userKey: string, company: Company) => {
  // The named fields are taken out only to drop them from the rest, so any other profile field
  // goes into the record, including ones added later.
  const { contactPhone, about, funFacts, subjectAreaKeys, videoUrl, ...profile } = company.companyProfile!
  return { ...baseCompany(state, userKey, company), ...profile } satisfies PartialCompanyDto
}

/**
 * Keeps companyProfile nested as stored, and so also works for a company without one.
 */
export const fullCompany = (state: State, userKey: string, company: Company) =>
  ({
    ...company,
    ...baseCompany(state, userKey, company),
  }) satisfies CompanyDtoV2
