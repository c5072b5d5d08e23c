/*
 * Steps fake time through an interval of 7000 ms across a new callback, a stop, a new start and
 * the unmounting.
 */
import { renderHook } from "@testing-library/react-native"

import { useInterval } from "./useInterval"

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test("calls the latest callback, and waits a full period after a new start", () => {
  const calls: string[] = []
  const { result, rerender, unmount } = renderHook(
    (name: string) => useInterval(7000, () => calls.push(name)),
    { initialProps: "first" },
  )
  jest.advanceTimersByTime(7000)
  rerender("second")
  jest.advanceTimersByTime(6000)
  result.current.stop()
  jest.advanceTimersByTime(9000)
  result.current.start()
  jest.advanceTimersByTime(6999)
  // The 6000 ms before the stop don't count towards the new period, so 6999 ms more bring no call.
  expect(calls).toEqual(["first"])

  jest.advanceTimersByTime(1)
  unmount()
  jest.advanceTimersByTime(20_000)
  expect(calls).toEqual(["first", "second"])
})
