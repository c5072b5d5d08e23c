import type { CompanySnapshot } from "./CompanyModel"
import type { CompanyProfileSnapshot } from "./CompanyProfileModel"

const mergeProfile = (
  held: CompanyProfileSnapshot | null | undefined,
  received: CompanyProfileSnapshot | null | undefined,
) => {
  if (!held || !received) return received ?? held
  return {
    ...held,
    ...received,
    locations: held.locations || received.locations ? { ...held.locations, ...received.locations } : null,
    details: received.details ?? held.details,
  }
}

/** A company after a newer record of it has come in: lists tell less than the company's own page. */
export const mergeCompany = (held: CompanySnapshot, received: CompanySnapshot): CompanySnapshot => ({
  ...held,
  ...received,
  profile: mergeProfile(held.profile, received.profile),
  details: received.details ?? held.details,
  isPromoted: held.isPromoted || received.isPromoted,
  feedIndex: held.feedIndex || received.feedIndex,
})
