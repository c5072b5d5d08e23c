/*
 * Tests both sides of the limit: three children stay whole, a fourth brings the marker.
 */
import { cutChildren, VIEW_ALL } from "./cutChildren"

test.each([
  [3, false, [1, 2, 3]],
  [4, false, [1, 2, 3, VIEW_ALL]],
  [4, true, [1, 2, 3, 4]],
])("of %d children, with all shown: %s", (count, showsAll, expected) => {
  const children = [1, 2, 3, 4].slice(0, count)
  expect(cutChildren(children, showsAll)).toEqual(expected)
})
