/*
 * Drives `useDelayedValue` on fake timers, first by itself and then through `useLostConnection`,
 * whose reading of the network is a mock. Time moves only by `pass`, and a new input counts only
 * after a rerender.
 */
import { act, renderHook } from "@testing-library/react-native"

import { useInternetReachable } from "@/platform/network/useInternetReachable"

import { useDelayedValue } from "./useDelayedValue"
import { useLostConnection } from "./useLostConnection"

jest.mock("@/platform/network/useInternetReachable", () => ({ useInternetReachable: jest.fn() }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The timers set state, so they run within `act`, which applies the new render before the next
 * expectation.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

test("only a value that stays is passed on", () => {
  const outputs: boolean[] = []
  const { rerender } = renderHook(
    (input: boolean) => {
      outputs.push(useDelayedValue(input))
    },
    { initialProps: false },
  )
  rerender(true)
  pass(1000)
  // The wait for `true` ends here after 1000 of its 1500 ms.
  rerender(false)
  pass(5000)
  expect(outputs).not.toContain(true)

  rerender(true)
  pass(1499)
  expect(outputs.at(-1)).toBe(false)
  pass(1)
  expect(outputs.at(-1)).toBe(true)
})

test("an equal value doesn't start the wait again", () => {
  const { result, rerender } = renderHook((input: { a: number }) => useDelayedValue(input, { delay: 100 }), {
    initialProps: { a: 1 },
  })
  rerender({ a: 2 })
  pass(60)
  // A new object with equal content: the first wait goes on, and 60 + 40 ms complete its 100.
  rerender({ a: 2 })
  pass(40)
  expect(result.current).toEqual({ a: 2 })
})

test("a connection counts as lost after 5 s without it, and as back at once", () => {
  const read = jest.mocked(useInternetReachable).mockReturnValue(null)
  const { result, rerender } = renderHook(useLostConnection)
  const turn = (isReachable: boolean | null) => {
    read.mockReturnValue(isReachable)
    rerender(undefined)
  }
  const readings = [result.current]
  turn(false)
  pass(4999)
  readings.push(result.current)
  pass(1)
  readings.push(result.current)
  turn(true)
  readings.push(result.current)
  // No time has passed since the return, so the delayed value is still `false` and this drop
  // counts at once.
  turn(false)
  readings.push(result.current)
  expect(readings).toEqual([false, false, true, false, true])
})

test("a connection that is missing from the start counts as lost at once", () => {
  jest.mocked(useInternetReachable).mockReturnValue(false)
  expect(renderHook(useLostConnection).result.current).toBe(true)
})
