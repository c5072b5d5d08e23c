/*
 * Checks that repeats are dropped and that the remaining rows can be told apart.
 */
import { getRowKey, withoutRepeats } from "./feedRows"

test("an activity that comes twice shows once, and each carousel has a key of its own", () => {
  const choir = { key: "activity_createdchoir", type: "activity_created" }
  const carousel = { key: "company_ad_carousel", type: "company_ad_carousel" }
  // The repeats are copies, so only their keys can give them away.
  const rows = withoutRepeats([carousel, choir, { ...carousel }, { ...choir }])
  expect(rows).toEqual([carousel, choir, carousel])
  // The keys are "company_ad_carousel 0", "activity_createdchoir" and "company_ad_carousel 1".
  expect(new Set(rows.map((_, index) => getRowKey(rows, index))).size).toBe(3)
})
