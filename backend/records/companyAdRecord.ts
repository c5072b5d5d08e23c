/*
 * Turns a stored company ad into its API shape, replacing the company's key with a slim company
 * record; the company must exist.
 */
import type { CompanyAdDto } from "../../app/services/api/company-ad/companyAdMapper"
import type { State } from "../createState"
import type { CompanyAd } from "../data/companyAds"
import { slimCompany } from "./companyRecord"

export const companyAdRecord = (state: State, { companyKey, ...ad }: CompanyAd) =>
  ({
    ...ad,
    company: slimCompany(state.companies.find((company) => company.companyKey === companyKey)!),
  }) satisfies CompanyAdDto
