/** Where an ad is meant to show. It follows from the way on which the ad came, not from its record. */
export const COMPANY_AD_PLACEMENTS = ["carousel", "feed", "ticket", "checkout-completed"] as const

export type CompanyAdPlacement = (typeof COMPANY_AD_PLACEMENTS)[number]
