/*
 * Tests the start checks through useFeatureFlags and useVersionBlocker, with a faked clock,
 * network state and client. The client's get and post are one and the same mock, so a test can set
 * answers and count calls whichever of the two a check uses. Several waits end just before or just
 * after a retry is due, to show that nothing happens early.
 */
import { act, renderHook } from "@testing-library/react-native"

import { allFlagsOff } from "@/config/featureFlags"
import { useInternetReachable } from "@/platform/network/useInternetReachable"

import { createGateClient } from "./createGateClient"
import { useFeatureFlags } from "./feature-flags/useFeatureFlags"
import { useVersionBlocker } from "./version-blocker/useVersionBlocker"

jest.mock("./createGateClient")
jest.mock("@/platform/network/useInternetReachable", () => ({ useInternetReachable: jest.fn() }))
// The installed build is 42; the last table tries the numbers around it.
jest.mock("@/platform/device/device", () => ({ BUILD_NUMBER: "42", DEVICE_PLATFORM: "android" }))
jest.mock("@/platform/crashReporter/crashReporter", () => ({
  crashReporter: { breadcrumb: jest.fn(), reportError: jest.fn(), setContext: jest.fn() },
}))

const isReachable = jest.mocked(useInternetReachable)
const send = jest.fn()

const good = (data: unknown) => ({ ok: true, data })
const bad = { ok: false, problem: "SERVER_ERROR", data: { error: "Down" } }
/**
 * Moves the fake clock and lets promises settle, inside act so that state updates are applied
 * before the next expectation. pass(0) moves no time, but still lets an answer through.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

beforeEach(() => {
  jest.useFakeTimers()
  // A reset also drops queued answers that a test left unused, so they can't reach the next one.
  send.mockReset()
  isReachable.mockReturnValue(true)
  jest.mocked(createGateClient).mockReturnValue({ get: send, post: send } as never)
  // The flags check writes to this global, so each test has to start from a fresh set.
  globalThis.__FLAGS__ = allFlagsOff()
})
afterEach(() => jest.useRealTimers())

test("a failed answer is followed by another try while the device stays online", async () => {
  // UNHEARD_OF is no known flag: the expectation on __FLAGS__ shows that it is dropped.
  send.mockResolvedValueOnce(bad).mockResolvedValue(good({ MAINTENANCE: true, UNHEARD_OF: true }))
  const { result } = renderHook(useFeatureFlags)
  await pass(1900)
  expect([result.current, send.mock.calls.length]).toEqual(["pending", 1])

  await pass(200)
  expect(result.current).toBe("all-clear")
  expect(__FLAGS__).toEqual({ ...allFlagsOff(), MAINTENANCE: true })
  expect(send).toHaveBeenCalledTimes(2)
})

test.each([
  ["flags", useFeatureFlags],
  ["version", useVersionBlocker],
])("the third failed answer lets the app start: %s", async (_, useGate) => {
  send.mockResolvedValue(bad)
  const { result } = renderHook(() => useGate())
  // Tries go out at 0, 2000 and 4000 ms. At 3900 two have failed and the gate still waits; at 4100
  // the third has failed too and the fallback takes over.
  await pass(3900)
  expect(result.current).toBe("pending")
  await pass(200)
  expect(result.current).toBe("all-clear")
  // Time enough for more tries, if the loop hadn't ended.
  await pass(10_000)
  expect(send).toHaveBeenCalledTimes(3)
})

test("an exception lets the app start at once", async () => {
  // A rejected call, unlike an answer that isn't ok, settles the check without another try.
  send.mockRejectedValue(new Error("x"))
  const { result } = renderHook(useFeatureFlags)
  await pass(0)
  expect(result.current).toBe("all-clear")
})

test("offline nothing is sent, and the check runs when the connection is back", async () => {
  isReachable.mockReturnValue(false)
  send.mockResolvedValue(good({ buildNumber: 43 }))
  const { result, rerender } = renderHook(useVersionBlocker)
  await pass(20_000)
  expect(send).not.toHaveBeenCalled()
  expect(result.current).toBe("pending")

  isReachable.mockReturnValue(true)
  // The mocked hook tells nobody of its new value: it is read only when the component renders
  // again.
  rerender(undefined)
  await pass(0)
  expect(result.current).toBe("should-update")
})

test("failures while the connection drops don't open the gate", async () => {
  send.mockResolvedValue({ ok: false, problem: "NETWORK_ERROR" })
  const { result, rerender } = renderHook(useVersionBlocker)
  // The connection goes after the first request is sent but before its failure is read, so that
  // failure must not count towards the three.
  isReachable.mockReturnValue(false)
  rerender(undefined)
  await pass(20_000)
  expect(result.current).toBe("pending")
})

test("a check that the loss of the connection overtook decides nothing", async () => {
  let answer = (_: unknown) => {}
  // The test settles this promise by hand, so that the answer can come after the connection is
  // lost.
  send.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  const { result, rerender } = renderHook(useVersionBlocker)
  isReachable.mockReturnValue(false)
  rerender(undefined)
  await pass(5000)
  // Build 43 would mean should-update, but the run that asked has been superseded, so its result
  // is dropped.
  answer(good({ buildNumber: 43 }))
  await pass(0)
  expect(result.current).toBe("pending")
})

test.each([
  [41, "all-clear"],
  [42, "all-clear"],
  [43, "should-update"],
])("the server accepts builds from %i on: %s", async (buildNumber, status) => {
  send.mockResolvedValue(good({ buildNumber }))
  const { result } = renderHook(useVersionBlocker)
  await pass(0)
  expect(result.current).toBe(status)
  expect(send).toHaveBeenCalledWith("/v1/version-blocker", { platform: "android" })
})
