import { FeedModuleType } from "../feed/FeedModuleType"

/** Stand around the boosted companies at the top of the career feed. */
export const PromotionRow = {
  Header: "PROMOTION_HEADER",
  HeaderOfSeveral: "PROMOTIONS_HEADER",
  Footer: "PROMOTION_FOOTER",
} as const

export type PromotionRow = (typeof PromotionRow)[keyof typeof PromotionRow]

/** The carousel takes this place from a single ad. */
const CAROUSEL_POSITION = 2

/** The boosted companies, which come first, between a header and a footer. */
export const framePromotions = <Item>(companies: readonly Item[], boostedCount: number) => {
  if (boostedCount === 0) return [...companies]
  return [
    boostedCount > 1 ? PromotionRow.HeaderOfSeveral : PromotionRow.Header,
    ...companies.slice(0, boostedCount),
    PromotionRow.Footer,
    ...companies.slice(boostedCount),
  ]
}

type Extras<Ad> = {
  ads: readonly Ad[]
  hasCarousel: boolean
  hasBoostedCompanies: boolean
  shouldInsertExtras: (position: number) => boolean
}

/** The companies with single ads and the carousel of ads between them. */
export const insertExtras = <Item, Ad>(companies: readonly Item[], extras: Extras<Ad>) => {
  const remainingAds = [...extras.ads]

  const extraAt = (position: number) => {
    if (extras.shouldInsertExtras(position)) {
      const isCarousel = position === CAROUSEL_POSITION && extras.hasCarousel
      return isCarousel ? FeedModuleType.CareerAds : remainingAds.shift()
    }
    return position === 0 && extras.hasBoostedCompanies ? PromotionRow.Header : undefined
  }

  return companies.flatMap((company, position) => {
    const extra = extraAt(position)
    return extra === undefined ? [company] : [extra, company]
  })
}
