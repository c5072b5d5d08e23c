import { renderHook } from "@testing-library/react-native"
import * as ExpoUpdates from "expo-updates"
import { criticalIndexOf, useUpdates } from "./updates"

jest.mock("expo-constants", () => ({ expoConfig: { extra: { criticalIndex: 3 } } }))
jest.mock("expo-updates", () => ({ useUpdates: jest.fn() }))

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
