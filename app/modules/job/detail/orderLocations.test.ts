/*
 * Covers a missing list, no selection, and a selected place that is or isn't in the list.
 */
import { orderLocations } from "./orderLocations"

const [a, b, c] = ["a", "b", "c"].map((key) => ({ key }))

test.each([
  [null, c, []],
  [[a, b, c], undefined, [a, b, c]],
  [[a, b, c], c, [c, a, b]],
  [[a, b], c, [c, a, b]],
])("%j with %j selected", (locations, selected, ordered) => {
  expect(orderLocations(locations as { key: string }[] | null, selected)).toEqual(ordered)
})
