/*
 * Maps an ad together with its company, and adds the placement that the caller names.
 */
import { requiredText } from "../requiredText"
import { type ImageDto, requiredImageMapper } from "../value/imageSourceMapper"
import type { CompanyAdPlacement } from "./companyAdPlacements"

export type CompanyAdDto = {
  companyAdKey: string
  bannerImage: ImageDto
  title: string
  /**
   * Null for an ad that leads to its company instead of a page of its own.
   */
  url: string | null
  company: { companyKey: string; name: string; logo: ImageDto }
}

/**
 * The placement is bound first, which leaves a plain mapper from DTO to ad. Images go through
 * requiredImageMapper, for the banner and the logo alike.
 */
export const companyAdMapper =
  (placement: CompanyAdPlacement) =>
  ({ companyAdKey, bannerImage, title, url, company }: CompanyAdDto) => ({
    key: requiredText(companyAdKey, "companyAdKey"),
    bannerImage: requiredImageMapper(bannerImage),
    placement,
    title: requiredText(title, "title"),
    url: url ?? null,
    company: {
      key: requiredText(company.companyKey, "companyKey"),
      name: requiredText(company.name, "name"),
      logo: requiredImageMapper(company.logo),
    },
  })
