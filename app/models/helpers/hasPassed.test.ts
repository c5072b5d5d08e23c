/*
 * Checks with faked timers what an `autorun` sees of `hasPassed`, and of `getTimeFromNow`, which
 * relies on it. `observe` collects an answer at once and another at each rerun, so the last one is
 * what a screen would show.
 */
import { autorun } from "mobx"

import { Time } from "@/utils/Time"

import { getTimeFromNow } from "./getTimeFromNow"
import { hasPassed } from "./hasPassed"

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const observe = <Answer>(read: () => Answer) => {
  const answers: Answer[] = []
  const stop = autorun(() => answers.push(read()))
  return { answers, stop }
}

test("observers learn that a time has passed, also after months, and leave no timer behind", () => {
  // In milliseconds this is more than `setTimeout` can hold, so the wait has to be made of short
  // ones.
  const release = Date.now() + 60 * Time.DAY
  const { answers, stop } = observe(() => hasPassed(release))
  jest.advanceTimersByTime(60 * Time.DAY)
  expect(answers).not.toContain(true)
  // At the exact moment `timeLeft` is 0, which doesn't count as passed yet.
  jest.advanceTimersByTime(1)
  expect(answers.at(-1)).toBe(true)
  stop()

  observe(() => hasPassed(Date.now() + Time.DAY)).stop()
  expect(jest.getTimerCount()).toBe(0)
})

test("a phone that has slept, and its timers with it, notes within a minute what has passed meanwhile", () => {
  const release = Date.now() + Time.DAY
  const { answers } = observe(() => hasPassed(release))
  // Moves the clock without firing the timer that is due.
  jest.setSystemTime(release + 1)
  jest.advanceTimersByTime(Time.MINUTE)
  expect(answers.at(-1)).toBe(true)
})

test("an age grows while somebody looks at it", () => {
  const written = new Date()
  const { answers } = observe(() => getTimeFromNow(written, "en"))
  jest.advanceTimersByTime(10 * Time.MINUTE)
  expect([answers[0], answers.at(-1)]).toEqual(["<1m", "10m"])
})
