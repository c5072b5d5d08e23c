/*
 * Pins the order of rows that the two feed functions give, with companies written as `c0`, `c1`
 * and so on, and each row list joined into one string.
 */
import { framePromotions, insertExtras } from "./companyFeedRows"

const companies = (count: number) => Array.from({ length: count }, (_, index) => `c${index}`)

test.each([
  [0, "c0 c1 c2 c3 c4"],
  [1, "PROMOTION_HEADER c0 PROMOTION_FOOTER c1 c2 c3 c4"],
  [2, "PROMOTIONS_HEADER c0 c1 PROMOTION_FOOTER c2 c3 c4"],
])("%i boosted companies at the top", (boostedCount, rows) => {
  expect(framePromotions(companies(5), boostedCount).join(" ")).toBe(rows)
})

test.each([
  ["ads and the carousel", 7, "XYZ", true, true, "X c0 c1 CAREER_ADS c2 c3 Y c4 c5 Z c6"],
  ["ads alone", 7, "XYZ", false, true, "X c0 c1 Y c2 c3 Z c4 c5 c6"],
  ["a single ad", 5, "X", true, false, "X c0 c1 CAREER_ADS c2 c3 c4"],
  ["the carousel alone", 5, "", true, true, "PROMOTION_HEADER c0 c1 CAREER_ADS c2 c3 c4"],
  ["neither", 3, "", false, true, "PROMOTION_HEADER c0 c1 c2"],
  ["neither, and nothing boosted", 3, "", false, false, "c0 c1 c2"],
])("the rows with %s", (_, count, ads, hasCarousel, hasBoostedCompanies, rows) => {
  // Extras are allowed at even positions. Without ads position 0 is refused, which leaves it to
  // the promotion header. With three ads and no carousel, position 6 is allowed too but gets no
  // row, as the ads have run out.
  const shouldInsertExtras = (position: number) => position % 2 === 0 && (position > 0 || ads !== "")
  const extras = { ads: [...ads], hasCarousel, hasBoostedCompanies, shouldInsertExtras }
  expect(insertExtras(companies(count), extras).join(" ")).toBe(rows)
})
