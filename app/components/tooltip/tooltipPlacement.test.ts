/*
 * Checks the visible width of an anchor and the corner chosen for its bubble, with expectations
 * derived from the real window size.
 */
import { WINDOW_HEIGHT, WINDOW_WIDTH } from "@/theme/ThemeIndex"
import { getElementVisibleWidth, getTooltipCoordinate } from "./tooltipPlacement"

test.each([
  ["inside the window", 10, 100, 100],
  ["past the right edge", 300, 100, 60],
  ["past the left edge", -20, 100, 120],
])("measures an element %s", (_, x, width, visible) => {
  expect(getElementVisibleWidth(width, x, 360)).toBe(visible)
})

const [W, H] = [WINDOW_WIDTH, WINDOW_HEIGHT]
const REACH = 18 - 0.001

// In the very middle all four quarters are equally large, and the tie goes to up and left.
test.each([
  ["lower right", [W - 100, H - 100], [W - 90 + REACH - 120, H - 100 - 10 - 40]],
  ["upper left", [100, 100], [110 - REACH, 120 + 10]],
  ["the very middle", [W / 2 - 10, H / 2 - 10], [W / 2 + REACH - 120, H / 2 - 10 - 10 - 40]],
])("places the bubble of an anchor at %s where there is most room", (_, [x, y], [left, top]) => {
  const place = getTooltipCoordinate(x!, y!, 20, 20, 120, 40)
  expect(place.x).toBeCloseTo(left!)
  expect(place.y).toBeCloseTo(top!)
})

test("keeps a wide bubble inside the window", () => {
  // The bubble would start at 92.001, where it lacks 42.001 of room. Moving it by that and a
  // margin of 10 gives 40.
  expect(getTooltipCoordinate(100, 100, 20, 20, W - 50, 40).x).toBeCloseTo(40)
})
