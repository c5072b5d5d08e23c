import type { CompanyAdSnapshot } from "./CompanyAdModel"

/** What event records tell of an ad, also of one that no store holds yet. */
export const getCompanyAdLoggermeta = ({ key, placement, url, company }: CompanyAdSnapshot) => ({
  company_ad_has_url: Boolean(url),
  company_ad_key: key,
  company_ad_placement: placement,
  company_key: company.key,
  company_name: company.name,
})
