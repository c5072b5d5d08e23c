/*
 * Drives the hook with a fake clock, a captured app state listener and an update state that the
 * tests set by hand. Checks and downloads are spies, so the tests see when the hook asks for them,
 * while the date of the last check goes through the key-value store.
 */
import { act, renderHook } from "@testing-library/react-native"
import { AppState } from "react-native"

import { save } from "@/platform/keyValueStore/keyValueStore"
import type { UpdatesState } from "@/platform/updates/contract"
import * as service from "@/platform/updates/updates"
import { Time } from "@/utils/Time"

import { useOTAUpdate } from "./useOTAUpdate"

const manifest = (criticalIndex: number) => ({ extra: { expoClient: { extra: { criticalIndex } } } })
const currentlyRunning = { isEmbeddedLaunch: true, isEmergencyLaunch: false, manifest: manifest(1) }
const noUpdate: UpdatesState = {
  isStartupProcedureRunning: false,
  isUpdateAvailable: false,
  isUpdatePending: false,
  currentlyRunning,
}
const criticalUpdate = { ...noUpdate, isUpdateAvailable: true, availableUpdate: { manifest: manifest(2) } }

let changeAppState: (state: string) => void
/**
 * The mocked useUpdates reads this on each render, so a new value reaches the hook only after a
 * rerender.
 */
let state = noUpdate
const check = jest.spyOn(service.updates, "check").mockResolvedValue({ isAvailable: false })
const fetch = jest.spyOn(service.updates, "fetch").mockResolvedValue()
jest.spyOn(service, "useUpdates").mockImplementation(() => state)

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  state = noUpdate
  AppState.currentState = "active"
  jest.spyOn(AppState, "addEventListener").mockImplementation((_event, listener) => {
    changeAppState = listener as typeof changeAppState
    return { remove: () => {} }
  })
})

// The production row sets this global, which would give later tests the long interval.
afterEach(() => {
  globalThis.__PRODUCTION__ = false
})

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

const startAfterCheck = async (age: number) => {
  // Must be stored before the hook renders, since the hook reads the date once, on mount.
  await save("@lastUpdateCheckDate", new Date(Date.now() - age).toISOString())
  const view = renderHook(() => useOTAUpdate())
  await pass(0)
  return view
}

test.each([
  ["production", true, 3 * Time.MINUTE, 5 * Time.MINUTE],
  ["another", false, 5 * Time.SECOND, 10 * Time.SECOND],
])(
  "in a %s build the timer waits until the last check is old enough",
  async (_name, isProduction, age, interval) => {
    globalThis.__PRODUCTION__ = isProduction
    await startAfterCheck(age)

    // With an interval of 10 s and an age of 5 s, the timer ticks every 2.5 s. At 5 s the check is
    // exactly 10 s old, which is not yet too old; the tick at 7.5 s finds it 12.5 s old and
    // checks.
    await pass(interval - age)
    expect(check).not.toHaveBeenCalled()
    await pass(interval / 4)
    expect(check).toHaveBeenCalled()
  },
)

test("coming back to the app checks at once, whatever the time of the last check", async () => {
  await startAfterCheck(0)
  await act(async () => {
    changeAppState("background")
    changeAppState("active")
  })
  expect(check).toHaveBeenCalledTimes(1)
})

test("a critical update is downloaded at once, and counts when it can run", async () => {
  state = criticalUpdate
  const { result, rerender } = await startAfterCheck(0)
  expect(fetch).toHaveBeenCalledTimes(1)
  expect(result.current).toEqual({ hasCriticalUpdate: false, hasInstantUpdate: false })

  // The download has finished, so the update now counts as critical and isn't fetched a second
  // time.
  state = { ...criticalUpdate, isUpdatePending: true }
  rerender({})
  expect(result.current.hasCriticalUpdate).toBe(true)
  expect(fetch).toHaveBeenCalledTimes(1)
})
