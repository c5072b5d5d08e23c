/** The kinds of offer that one can filter by, in the order in which they are shown. */
export const OFFER_LOCATION_TYPES = ["all", "local", "online"] as const

export type OfferLocationType = (typeof OFFER_LOCATION_TYPES)[number]
