/*
 * Runs the hook with fake timers against a made-up state of the updates library. The tests share
 * `state`, which the spy reads on each render: set it before rendering, or change it and render
 * again. They cover how the waiting ends, by time, by a search without result or by a critical
 * update, and what a late report does.
 */
import { act, renderHook } from "@testing-library/react-native"

import type { UpdatesState } from "@/platform/updates/contract"
import { manifestWith } from "@/platform/updates/criticalIndexOf"
import * as service from "@/platform/updates/updates"

import { useOtaUpdateStatus } from "./useOtaUpdateStatus"

const searching: UpdatesState = {
  isStartupProcedureRunning: true,
  isUpdateAvailable: false,
  isUpdatePending: false,
  currentlyRunning: { isEmbeddedLaunch: true, isEmergencyLaunch: false },
}
const nothingFound = { ...searching, isStartupProcedureRunning: false }
const criticalFound = {
  ...nothingFound,
  isUpdateAvailable: true,
  availableUpdate: { manifest: manifestWith(1) },
}

let state: UpdatesState
// Reads `state` when called, since it has no value yet when the spy is set up.
jest.spyOn(service, "useUpdates").mockImplementation(() => state)

beforeEach(() => {
  jest.useFakeTimers()
  state = searching
})

const startAndWait = (time: number) => {
  const { result } = renderHook(() => useOtaUpdateStatus())
  act(() => jest.advanceTimersByTime(time))
  return result
}

test("a critical update interrupts the start within its first two seconds only", () => {
  // At 1.9 s the window is open. The timer fires at 2 s, within the next second, and must leave
  // the found update standing.
  const early = startAndWait(1900)
  act(() => early.current.hasCriticalUpdateHandler())
  act(() => jest.advanceTimersByTime(1000))
  expect(early.current.otaUpdateStatus).toBe("has-critical-update")

  // At 2.1 s the timer has closed the window, so the report is ignored.
  const late = startAndWait(2100)
  act(() => late.current.hasCriticalUpdateHandler())
  expect(late.current.otaUpdateStatus).toBe("all-clear")
})

test("the start doesn't wait where no update can come", () => {
  state = nothingFound
  // No time has passed, so it isn't the timer that cleared the start.
  expect(startAndWait(0).current.otaUpdateStatus).toBe("all-clear")
})

test.each([
  ["nothing", nothingFound, "all-clear"],
  ["a critical update that isn't downloaded yet", criticalFound, "unknown"],
])("when the search ends with %s, the start is %s", (_, found, status) => {
  // The first render still sees the search running. With a critical update found, the wait
  // outlasts the search.
  const { result, rerender } = renderHook(() => useOtaUpdateStatus())
  expect(result.current.otaUpdateStatus).toBe("unknown")
  state = found
  rerender({})
  expect(result.current.otaUpdateStatus).toBe(status)
})

test("an update that was given up doesn't interrupt the start again", () => {
  // Only 0.5 s have passed, so it is giving up that closes the window, not the timer.
  const result = startAndWait(500)
  act(() => result.current.hasCriticalUpdateHandler())
  act(() => result.current.giveUpOnUpdate())
  act(() => result.current.hasCriticalUpdateHandler())
  expect(result.current.otaUpdateStatus).toBe("all-clear")
})
