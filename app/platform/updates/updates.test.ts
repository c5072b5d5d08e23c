import { renderHook } from "@testing-library/react-native"
import { reloadAppAsync } from "expo"
import * as ExpoUpdates from "expo-updates"
import { criticalIndexOf, updates, useUpdates } from "./updates"

jest.mock("expo-constants", () => ({ expoConfig: { extra: { criticalIndex: 3 } } }))
jest.mock("expo", () => ({ ...jest.requireActual("expo"), reloadAppAsync: jest.fn() }))
jest.mock("expo-updates", () => ({
  isEnabled: true,
  useUpdates: jest.fn(),
  reloadAsync: jest.fn(() => new Promise(() => {})),
}))

const indexOf = (criticalIndex: number) => ({ extra: { expoClient: { extra: { criticalIndex } } } })

test.each([
  ["a build", true, { id: "1", assets: [] }, 3],
  ["an update", false, indexOf(4), 4],
])("tells how critical the running code of %s is", (_, isEmbeddedLaunch, manifest, expected) => {
  jest.mocked(ExpoUpdates.useUpdates).mockReturnValue({
    currentlyRunning: { isEmbeddedLaunch, isEmergencyLaunch: false, manifest },
  } as never)
  expect(criticalIndexOf(renderHook(useUpdates).result.current.currentlyRunning.manifest)).toBe(expected)
})

test("in a release, a restart for other reasons than an update doesn't wait for the service", async () => {
  const isDevelopment = jest.replaceProperty(globalThis as { __DEV__?: boolean }, "__DEV__", false)
  void updates.restartOnNewest()
  await updates.restart()
  isDevelopment.restore()

  expect(ExpoUpdates.reloadAsync).toHaveBeenCalledTimes(1)
  expect(reloadAppAsync).toHaveBeenCalledTimes(1)
})
