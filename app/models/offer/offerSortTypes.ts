import type { OfferSortingDto } from "@/services/api/offer/getOffersByFilter"

/** The orders of the offer feed, in the order in which they are shown. */
export const OFFER_SORT_TYPES = [
  "time-new",
  "time-ending-soon",
  "proximity",
  "company-name-asc",
  "company-name-desc",
] as const

export type OfferSortType = (typeof OFFER_SORT_TYPES)[number]

/** How the server calls them. */
export const offerSortings: Record<OfferSortType, OfferSortingDto> = {
  "time-new": { orderBy: "newlyAdded" },
  "time-ending-soon": { orderBy: "endingFirst" },
  proximity: { orderBy: "closest" },
  "company-name-asc": { orderBy: "companyName" },
  "company-name-desc": { orderBy: "companyName", sortOrder: "desc" },
}
