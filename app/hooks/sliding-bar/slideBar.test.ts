/*
 * Feeds lists of offsets through both functions and compares the bar's slide after each.
 */
import { getScrolledDistance, slideBar } from "./slideBar"

/** How far the bar is slid up after each of the list's offsets in turn. */
const slides = (offsets: number[], contentHeight: number) => {
  let slide = 0
  let last = 0
  return offsets.map((y) => {
    const distance = getScrolledDistance({ y, contentHeight, scrollViewHeight: 600 })
    slide = slideBar(slide, distance - last)
    last = distance
    return slide
  })
}

// In the first row 20 to 500 adds 480 but stops at 52, 490 takes off 10 and 400 brings it to 0. In
// the second, 180 counts as 100, the furthest a 700 list scrolls in a 600 frame.
test.each([
  ["hides on the way down, and comes back on the way up", 2000, [30, 20, 500, 490, 400], [30, 20, 52, 42, 0]],
  ["takes no notice of a pull beyond either end", 700, [-80, 0, 100, 180, 100], [0, 0, 52, 52, 52]],
  ["stays over a list that is all in view", 500, [40, 90], [0, 0]],
])("the bar %s", (_, contentHeight, offsets, expected) =>
  expect(slides(offsets, contentHeight)).toEqual(expected),
)
