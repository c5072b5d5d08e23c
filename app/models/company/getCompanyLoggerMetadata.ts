/*
 * Flattens a company snapshot into one level of fields for event records. What comes from the
 * profile or the details is spread in only where that part is there. Lists are copied, so the
 * record shares none with the snapshot.
 */
import type { RecordMetadata } from "@/utils/logger/event-record/EventRecordModel"

import type { CompanySnapshot } from "./CompanyModel"

/** What event records tell of a company, also of one that no store holds yet. */
export const getCompanyLoggerMetadata = (company: CompanySnapshot): RecordMetadata => {
  // Where a part is there without its list, tags become null, and the other lists empty.
  const { profile, details } = company
  return {
    company_industry: String(company.industry),
    company_is_boosted: company.isPromoted,
    company_is_filtered: Boolean(company.feedIndex),
    company_key: company.key,
    company_name: company.name,
    company_size: company.employeeCount,
    ...(profile && {
      company_employment_types: [...(profile.employmentTypes ?? [])],
      company_perk_keys: profile.perks?.map(({ perk }) => String(perk)) ?? [],
      company_profile_key: profile.key,
    }),
    ...(profile?.details && { company_subject_areas: [...(profile.details.subjectAreas ?? [])] }),
    ...(details && { company_tags: details.tags ? [...details.tags] : null }),
  }
}
