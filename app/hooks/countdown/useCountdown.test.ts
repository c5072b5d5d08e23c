/*
 * Runs the countdown hook on a fake clock that starts at noon, and checks its text, its number of
 * renders, its calls of `onEnd` and the timers it leaves behind.
 */
import { act, renderHook } from "@testing-library/react-native"
import { Time } from "@/utils/Time"
import { useCountdown } from "./useCountdown"

const setUp = (timeLeft?: number) => {
  const onEnd = jest.fn()
  // Counts from the fake clock's present time, so a date set after `pass` is relative to the time
  // already passed.
  const dateIn = (time?: number) => (time === undefined ? undefined : new Date(Date.now() + time))
  let renders = 0
  const { result, rerender, unmount } = renderHook(
    ({ date }: { date?: Date }) => {
      renders++
      return useCountdown(date, onEnd)
    },
    { initialProps: { date: dateIn(timeLeft) } },
  )
  return {
    onEnd,
    unmount,
    text: () => result.current,
    aimAt: (time?: number) => rerender({ date: dateIn(time) }),
    pass: (time: number) => act(() => jest.advanceTimersByTime(time)),
    // Resets the count first, so the renders of mounting and of earlier steps stay out of it.
    countRenders: (step: () => void) => {
      renders = 0
      step()
      return renders
    },
  }
}

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 7, 12) }))
afterEach(() => jest.useRealTimers())

test("ticks as often as its text changes, and ends once", () => {
  const { onEnd, text, pass, countRenders } = setUp(Time.DAY + 30 * Time.SECOND)
  expect(text()).toBe("8 May, 26 12:00")
  // The period is a minute while a day or more is left, so one tick takes 24:00:30 to 23:59:30.
  pass(Time.MINUTE)
  expect(text()).toBe("23 : 59 : 30")
  expect(countRenders(() => pass(10 * Time.SECOND))).toBeLessThanOrEqual(10)

  pass(Time.DAY)
  expect(text()).toBe("00 : 00 : 00")
  expect(onEnd).toHaveBeenCalledTimes(1)
  expect(jest.getTimerCount()).toBe(0)
})

test("follows another date at once, also after its end", () => {
  const { onEnd, text, aimAt, pass, unmount } = setUp(-1)
  expect(onEnd).toHaveBeenCalledTimes(1)
  pass(Time.HOUR)
  // No timer has run for an hour, so the hook's own time is old: five full minutes show that it
  // was read again with the new date.
  aimAt(5 * Time.MINUTE)
  expect(text()).toBe("00 : 05 : 00")
  // The extra second is needed because zero ms left still counts as running; the end comes with a
  // tick after it.
  pass(5 * Time.MINUTE + Time.SECOND)
  expect(onEnd).toHaveBeenCalledTimes(2)

  aimAt(Time.MINUTE)
  unmount()
  expect(jest.getTimerCount()).toBe(0)
})

test("shows nothing and sets no timer without a date", () => {
  const { text, onEnd } = setUp()
  expect(text()).toBe("")
  expect(onEnd).not.toHaveBeenCalled()
  expect(jest.getTimerCount()).toBe(0)
})
