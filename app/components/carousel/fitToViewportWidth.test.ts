/**
 * Loads fitToViewportWidth afresh for a given window width, so that the tests can check card sizes
 * on several screens; the reset is needed because a module already loaded would keep its first
 * width.
 */
const fitTo = (windowWidth: number) => {
  jest.resetModules()
  jest.doMock("@/theme/ThemeIndex", () => ({
    ...jest.requireActual("@/theme/ThemeIndex"),
    WINDOW_WIDTH: windowWidth,
  }))
  return (require("./fitToViewportWidth") as typeof import("./fitToViewportWidth")).fitToViewportWidth
}

test.each([
  ["already lets the next card peek in", 360, 190, 106],
  ["would show too little of the next card", 320, 168.89, 94.22],
  ["would show no next card at all", 428, 228.89, 127.7],
])("a card of 190 by 106 that %s (window: %d)", (_, windowWidth, width, height) => {
  const fitted = fitTo(windowWidth)(190, 106)
  expect(fitted.width).toBeCloseTo(width)
  expect(fitted.height).toBeCloseTo(height)
})

// The limit is 320 less a margin of 16 on both sides: 288.
test("a card is never wider than the screen between its margins", () => {
  expect(fitTo(320)(310, 100).width).toBe(288)
})
