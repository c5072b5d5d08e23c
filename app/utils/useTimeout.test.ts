/*
 * Follows `useTimeout` on fake timers through a pause, a resumption, a restart and an unmounting.
 */
import { renderHook } from "@testing-library/react-native"
import { useTimeout } from "./useTimeout"

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test("calls back once, and keeps the time left over a pause", () => {
  const callback = jest.fn()
  const { result } = renderHook(() => useTimeout(3000, callback, 500))

  jest.advanceTimersByTime(2800)
  result.current.pause()
  jest.advanceTimersByTime(10_000)
  result.current.start()
  // Of 3000 ms, 200 were left at the pause; the minimum raises them to 500, so 499 are not enough.
  jest.advanceTimersByTime(499)
  expect(callback).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  expect(callback).toHaveBeenCalledTimes(1)

  // Once it has fired no time is left, so `start` does nothing, while `restart` takes the full
  // 3000 ms.
  result.current.start()
  jest.advanceTimersByTime(10_000)
  expect(callback).toHaveBeenCalledTimes(1)
  result.current.restart()
  jest.advanceTimersByTime(3000)
  expect(callback).toHaveBeenCalledTimes(2)
})

test("ends with its component, and never starts without a time", () => {
  const callback = jest.fn()
  renderHook(() => useTimeout(100, callback)).unmount()
  renderHook(() => useTimeout(undefined, callback)).result.current.start()
  jest.advanceTimersByTime(1000)
  expect(callback).not.toHaveBeenCalled()
})
