import type { FeedItemData } from "@/services/api/feed/feedReducer"

/** Leaves out the items and carousel cards of hidden offers. A carousel stays, even when nothing is left in it. */
export const withoutOffers = (
  items: readonly FeedItemData[],
  isHidden: (offerKey: string) => boolean,
): FeedItemData[] =>
  items
    .filter((item) => item.type !== "offer_published" || !isHidden(item.offer))
    .map((item) =>
      item.type === "offer_carousel"
        ? { ...item, offers: item.offers.filter((key) => !isHidden(key)) }
        : item,
    )
