/*
 * Checks the phone's update service against a mocked expo-updates: which critical index the
 * running code reports, and how a download and the two kinds of restart behave. The release tests
 * turn `__DEV__` off, because with it on `restartOnNewest` is just a plain restart.
 */
import { renderHook } from "@testing-library/react-native"
import { reloadAppAsync } from "expo"
import * as ExpoUpdates from "expo-updates"
import { criticalIndexOf, updates, useUpdates } from "./updates"

jest.mock("expo-constants", () => ({ expoConfig: { extra: { criticalIndex: 3 } } }))
jest.mock("expo", () => ({ ...jest.requireActual("expo"), reloadAppAsync: jest.fn() }))
jest.mock("expo-updates", () => ({
  isEnabled: true,
  useUpdates: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
}))

const indexOf = (criticalIndex: number) => ({ extra: { expoClient: { extra: { criticalIndex } } } })

// The build's manifest holds no index, so its 3 can only come from the mocked configuration; the
// update's 4 comes from its own manifest.
test.each([
  ["a build", true, { id: "1", assets: [] }, 3],
  ["an update", false, indexOf(4), 4],
])("tells how critical the running code of %s is", (_, isEmbeddedLaunch, manifest, expected) => {
  jest.mocked(ExpoUpdates.useUpdates).mockReturnValue({
    currentlyRunning: { isEmbeddedLaunch, isEmergencyLaunch: false, manifest },
  } as never)
  expect(criticalIndexOf(renderHook(useUpdates).result.current.currentlyRunning.manifest)).toBe(expected)
})

describe("in a release", () => {
  let isDevelopment: { restore(): void }
  beforeEach(() => {
    isDevelopment = jest.replaceProperty(globalThis as { __DEV__?: boolean }, "__DEV__", false)
  })
  afterEach(() => isDevelopment.restore())

  test("an update is downloaded, and runs after the restart", async () => {
    const phone = { running: "old code", newest: "old code" }
    jest.mocked(ExpoUpdates.fetchUpdateAsync).mockImplementation(async () => {
      // Ends on a later turn of the event loop, so that a `fetch` that didn't wait for the
      // download could leave `newest` at the old code.
      await new Promise(setImmediate)
      phone.newest = "new code"
      return { isNew: true } as never
    })
    jest.mocked(ExpoUpdates.reloadAsync).mockImplementation(async () => {
      phone.running = phone.newest
    })
    await updates.fetch()
    expect(phone.running).toBe("old code")
    await updates.restartOnNewest()
    expect(phone.running).toBe("new code")
  })

  test("a download that fails is no update", async () => {
    jest.mocked(ExpoUpdates.fetchUpdateAsync).mockRejectedValueOnce(new Error("Offline"))
    await expect(updates.fetch()).rejects.toThrow("Offline")
  })

  test("a restart for other reasons than an update doesn't wait for the service", async () => {
    // This reload never ends, as if the service were still busy; `restart` has to get through all
    // the same.
    jest.mocked(ExpoUpdates.reloadAsync).mockReturnValue(new Promise(() => {}))
    void updates.restartOnNewest()
    await updates.restart()
    // One call, from `restart`: `restartOnNewest` goes through `reloadAsync` instead.
    expect(reloadAppAsync).toHaveBeenCalledTimes(1)
  })
})
