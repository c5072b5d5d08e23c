// Tries the rule for each system, with the Android flag off and on.
test.each([
  ["ios", false, true],
  ["android", false, false],
  ["android", true, true],
])("on %s, with a key for Android: %s, there are maps: %s", (system, hasAndroidMaps, expected) => {
  // `hasMaps` is worked out once on loading, so each row needs a fresh module to see its own
  // mocks.
  jest.resetModules()
  jest.doMock("expo-constants", () => ({ expoConfig: { extra: { hasAndroidMaps } } }))
  jest.doMock("../device/device", () => ({ DEVICE_PLATFORM: system }))
  expect(require("./hasMaps").hasMaps).toBe(expected)
})
