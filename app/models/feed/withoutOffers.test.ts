/*
 * Checks that hiding one offer affects both single rows and carousel cards.
 */
import { withoutOffers } from "./withoutOffers"

test("a hidden offer leaves the feed and its carousels, which stay", () => {
  const published = (offer: string) => ({ key: offer, type: "offer_published" as const, offer })
  const type = "offer_carousel" as const
  const carousel = (offers: string[]) => ({ key: type, type, offers })
  const items = [
    published("festival"),
    published("coffee"),
    carousel(["festival"]),
    carousel(["a", "festival"]),
  ]
  // The first carousel loses its only card and stays with an empty list, while the second keeps
  // "a".
  expect(withoutOffers(items, (key) => key === "festival")).toEqual([
    published("coffee"),
    carousel([]),
    carousel(["a"]),
  ])
})
