/*
 * Checks getScrollButtons right at its borders, in the order up, down.
 */
import { getScrollButtons } from "./getScrollButtons"

/**
 * The end begins beyond 3000 - 600 - 150 = 2250, so 2251 is there and 2250 isn't. Buttons need a
 * content of 1.5 * 600 = 900, which 899 just misses.
 */
const thread = { containerHeight: 600, contentHeight: 3000, isScrolling: false }

test.each([
  [
    "both ends, in a low list",
    { ...thread, containerHeight: 300, contentHeight: 500, scrollProgress: 100 },
    [0, 0],
  ],
  ["the top", { ...thread, scrollProgress: 149, isScrolling: true }, [0, 1]],
  ["the end", { ...thread, scrollProgress: 2251, isScrolling: true }, [1, 0]],
  ["a rest between", { ...thread, scrollProgress: 2250 }, [1, 1]],
  ["a drag between", { ...thread, scrollProgress: 150, isScrolling: true }, [0.2, 0.2]],
])("at %s", (_, place, [up, down]) => {
  expect(getScrollButtons(place)).toEqual({ up, down })
})

// A height of 0 needs its own check, since any content is long enough for it.
test("a short thread has none, nor has one without a layout", () => {
  expect(getScrollButtons({ ...thread, contentHeight: 899, scrollProgress: 200 })).toBeUndefined()
  expect(getScrollButtons({ ...thread, containerHeight: 0, scrollProgress: 0 })).toBeUndefined()
})
