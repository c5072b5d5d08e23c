/*
 * Checks who gets asked for permission: the system itself from Android 13 on, the push service on
 * older Android and on iOS. The platform is read when the module loads, so each case sets the
 * system and version first and then loads the module afresh.
 */
import { PermissionsAndroid, Platform } from "react-native"

const mockAsk = jest.fn()
jest.mock("../crashReporter/crashReporter", () => ({ crashReporter: {} }))
jest.mock("./pushService", () => ({ pushService: { requestPermission: () => mockAsk() } }))

const load = (system: "android" | "ios", version: number) => {
  jest.replaceProperty(Platform, "OS", system as typeof Platform.OS)
  jest.spyOn(Platform, "Version", "get").mockReturnValue(version)
  const reactNative = { Platform, PermissionsAndroid }
  let loaded!: typeof import("./requestNotificationPermission")
  // The fresh module registry would also load a new `react-native`; handing over the same objects
  // keeps the replaced platform and the spied permission calls in effect.
  jest.isolateModules(() => {
    jest.doMock("react-native", () => reactNative)
    loaded = require("./requestNotificationPermission")
  })
  return loaded.requestNotificationPermission()
}

beforeEach(() => mockAsk.mockReset())
afterEach(() => jest.restoreAllMocks())

// A permission already held is granted without a question, and "never_ask_again" counts as a
// refusal.
test.each([
  [true, "denied", "granted", 0],
  [false, "granted", "granted", 1],
  [false, "never_ask_again", "denied", 1],
] as const)("Android 13, held: %s, answer: %s", async (isHeld, answer, expected, questions) => {
  jest.spyOn(PermissionsAndroid, "check").mockResolvedValue(isHeld)
  const request = jest.spyOn(PermissionsAndroid, "request").mockResolvedValue(answer)
  expect(await load("android", 33)).toBe(expected)
  expect(request).toHaveBeenCalledTimes(questions)
  expect(mockAsk).not.toHaveBeenCalled()
})

// Version 32 is the last one below the limit of 33.
test.each([
  ["android", 32, "authorized", "granted"],
  ["ios", 18, "provisional", "granted"],
  ["ios", 18, "denied", "denied"],
] as const)("%s %d asks the push service: %s", async (system, version, answer, expected) => {
  mockAsk.mockResolvedValue(answer)
  expect(await load(system, version)).toBe(expected)
})
