/*
 * Both keys in the first check come down to "x7q".
 */
import { getWatermark } from "./getWatermark"

test("the three characters before the last decide, and all four colour sets come up", () => {
  expect(getWatermark("department-x7q1")).toBe(getWatermark("x7q2"))
  // The dash is the last character, which is ignored, so the digits decide.
  const keys = Array.from({ length: 300 }, (_, index) => `${index}-`)
  // The remainder keeps the hash's sign, so -3 and 3 count as one set.
  expect(new Set(keys.map((key) => Math.abs(getWatermark(key))))).toEqual(new Set([0, 1, 2, 3]))
})
