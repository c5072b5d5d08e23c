// Checks the sizes derived from the window. The theme reads the window once, at load, so each
// window size needs its modules loaded afresh.
jest.mock("@/platform/device/device", () => ({ STATUS_BAR_HEIGHT: 24 }))

const loadTheme = (width: number, height: number) => {
  // The order matters: reset first, then spy on the new React Native instance, and only then
  // require the modules that read the window.
  jest.resetModules()
  const { Dimensions } = jest.requireActual("react-native")
  jest.spyOn(Dimensions, "get").mockReturnValue({ width, height })
  return {
    ...(require("./ThemeIndex") as typeof import("./ThemeIndex")),
    ...(require("./mapDefaults") as typeof import("./mapDefaults")),
  }
}

test("scales with the window", () => {
  expect(loadTheme(360, 640)).toMatchObject({
    WINDOW_HEIGHT: 640, // the status bar lies within it
    ZUNKO_MULTIPLIER: 1,
    COVER_IMG_HEIGHT: 225,
    COVER_IMG_HEIGHT_SM: 157.5,
    DEFAULT_LAT_LNG_DELTA: 0.2371923828125,
    HEADER_HEIGHT_WITH_PADDING: 88,
    SEARCH_HEADER_HEIGHT_WITH_PADDING: 82,
    HANDLE_INDICATOR_SPACE: 19,
    HANDLE_HEIGHT: 75,
    MODAL_HEADER_HEIGHT_WITH_PADDING: 75,
  })
  expect(loadTheme(412, 640).DEFAULT_LAT_LNG_DELTA).toBeCloseTo(0.27289794921875, 14)
})

test("leaves the content of a wide window room below its cover", () => {
  // The shorter side counts: 800 × 0.625 = 500, whereas the width would give 1280 × 0.625 = 800,
  // the whole height.
  expect(loadTheme(1280, 800)).toMatchObject({ COVER_IMG_HEIGHT: 500, COVER_IMG_HEIGHT_SM: 350 })
})
