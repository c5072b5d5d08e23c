const mockDevice = { DEVICE_PLATFORM: "ios", OS_VERSION: "18.1", STATUS_BAR_HEIGHT: 24 }
jest.mock("@/platform/device/device", () => mockDevice)

const loadTheme = (width: number, height: number, device = {}) => {
  Object.assign(mockDevice, { DEVICE_PLATFORM: "ios", OS_VERSION: "18.1" }, device)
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

test.each([
  [{ DEVICE_PLATFORM: "android", OS_VERSION: "28" }, 640],
  [{ DEVICE_PLATFORM: "android", OS_VERSION: "29" }, 664],
  [{ DEVICE_PLATFORM: "ios", OS_VERSION: "30" }, 640],
])("counts the status bar into the window from Android 10 on: %j", (device, height) => {
  expect(loadTheme(360, 640, device).WINDOW_HEIGHT).toBe(height)
})
