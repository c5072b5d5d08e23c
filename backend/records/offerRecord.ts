/*
 * Builds offer records for one user. An offer belongs to either a department or a company, and is
 * used either online through a link or in person with a wait between uses. Both choices are told
 * apart by which property is present. The full record extends the partial one with contact,
 * requirements and the details of its kind of use.
 */
import type { OfferDto, PartialOfferDto } from "../../app/services/api/offer/OfferDto"
import type { State } from "../createState"
import { keysOf } from "../data/follows"
import type { Offer } from "../data/offers"
import { fullCompany } from "./companyRecord"
import { partialDepartment } from "./departmentRecord"
import { requirementRecord } from "./membershipTypeRecord"

/**
 * Tags the owner with a type so that readers can tell the two shapes apart. The owner must exist
 * in the state, otherwise building its record throws.
 */
const ownerOf = (state: State, userKey: string, { by }: Offer) => {
  if ("department" in by) {
    const department = state.departments.find(({ departmentKey }) => departmentKey === by.department)!
    return { type: "department" as const, department: partialDepartment(state, userKey, department) }
  }
  const company = state.companies.find(({ companyKey }) => companyKey === by.company)!
  return { type: "company" as const, company: fullCompany(state, userKey, company) }
}

/** An offer in shops that doesn't say where holds at the company's offices. */
export const offerLocations = (state: State, { by, locations, use }: Offer) => {
  // Locations given on the offer win, even an empty list, since an empty array is truthy. Online
  // offers and those by departments have no offices to fall back on and get an empty list.
  if (locations || "link" in use || !("company" in by)) return locations ?? []
  const company = state.companies.find(({ companyKey }) => companyKey === by.company)
  // A missing company, profile or office list ends in an empty array here. The office's key is
  // renamed so that its places look like an offer's own locations.
  return (company?.companyProfile?.officeLocations ?? []).map(({ officeLocationKey, ...place }) => ({
    locationKey: officeLocationKey,
    ...place,
  }))
}

export const partialOffer = (state: State, userKey: string, offer: Offer) =>
  ({
    offerKey: offer.offerKey,
    title: offer.title,
    description: offer.description,
    coverImage: offer.coverImage,
    startDate: offer.startDate,
    endDate: offer.endDate,
    isSaved: keysOf(state.savedOffers, userKey).has(offer.offerKey),
    locations: offerLocations(state, offer),
    offerCategory: { offerCategoryKey: offer.offerCategoryKey },
    owner: ownerOf(state, userKey, offer),
  }) satisfies PartialOfferDto

/** Names what one student did with one offer. */
export const offerUseKey = (userKey: string, { offerKey }: Offer) => `${userKey} ${offerKey}`

/**
 * For an online offer the record says whether a code exists but doesn't carry the code. For the
 * other kind, the last use is looked up under offerUseKey, so whatever writes offerUses must build
 * its key the same way; null means this user hasn't used the offer.
 */
export const fullOffer = (state: State, userKey: string, offer: Offer) => {
  const { use } = offer
  const partial = partialOffer(state, userKey, offer)
  // Reusing the owner from the partial record avoids a second lookup and lets its type decide
  // where the contact name comes from.
  const { owner } = partial
  return {
    ...partial,
    contactName: owner.type === "company" ? owner.company.name : owner.department.name,
    contactEmail: `offers@${offer.offerKey}.example`,
    isDisabled: false,
    requiresStudentVerification: offer.requiresStudentVerification,
    requiredMemberships: requirementRecord(state, userKey, offer.required),
    ...("link" in use
      ? { type: "online", link: use.link, hasCode: use.code !== undefined }
      : {
          type: "consumable",
          lastConsume: state.offerUses.get(offerUseKey(userKey, offer)) ?? null,
          consumeWaitMinutes: use.waitMinutes,
        }),
  } satisfies OfferDto
}
