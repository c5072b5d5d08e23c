/*
 * Replays scroll positions through getScrolledDistance and slideBar, carrying the slide along as a
 * list would.
 */
import { getScrolledDistance, slideBar } from "./slideBar"

/** Where the bar stands after each scroll position of a list. */
const scroll = (contentHeight: number, positions: number[]) => {
  let slide = 0
  let last = 0
  return positions.map((y) => {
    const distance = getScrolledDistance({ y, contentHeight, scrollViewHeight: 600 })
    slide = slideBar(slide, distance - last)
    last = distance
    return slide
  })
}

// In the first case the slide goes 0 + 20 = 20, then 20 + 180 stops at 52, then 52 - 10 = 42 and
// 42 - 40 = 2. At the end, 2000 - 600 leaves 1400 to scroll, so 1460 counts as 1400 and the bounce
// back moves nothing.
test.each([
  ["follows the list down, and comes back as soon as it goes up", 2000, [20, 200, 190, 150], [20, 52, 42, 2]],
  ["stays when the list gives way at its top", 2000, [-80, -10, 0, 30], [0, 0, 0, 30]],
  ["stays when the list gives way at its end", 2000, [1400, 1460, 1400], [52, 52, 52]],
  ["never moves over a list that fits", 500, [30, 0, 90], [0, 0, 0]],
])("the filter bar %s", (_, contentHeight, positions, slides) => {
  expect(scroll(contentHeight, positions)).toEqual(slides)
})
