import { act, renderHook } from "@testing-library/react-native"

import { useOtaUpdateStatus } from "./useOtaUpdateStatus"

beforeEach(() => jest.useFakeTimers())

const startAndWait = (time: number) => {
  const { result } = renderHook(() => useOtaUpdateStatus())
  act(() => jest.advanceTimersByTime(time))
  return result
}

test("a critical update interrupts the start within its first two seconds only", () => {
  const early = startAndWait(1900)
  act(() => early.current.hasCriticalUpdateHandler())
  act(() => jest.advanceTimersByTime(1000))
  expect(early.current.otaUpdateStatus).toBe("has-critical-update")

  const late = startAndWait(2100)
  act(() => late.current.hasCriticalUpdateHandler())
  expect(late.current.otaUpdateStatus).toBe("all-clear")
})

test("an update that was given up doesn't interrupt the start again", () => {
  const result = startAndWait(500)
  act(() => result.current.hasCriticalUpdateHandler())
  act(() => result.current.giveUpOnUpdate())
  act(() => result.current.hasCriticalUpdateHandler())
  expect(result.current.otaUpdateStatus).toBe("all-clear")
})
