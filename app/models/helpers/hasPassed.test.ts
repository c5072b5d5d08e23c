import { autorun } from "mobx"

import { Time } from "@/utils/Time"

import { hasPassed } from "./hasPassed"

test("observers learn that a time has passed, also after months, and leave no timer behind", () => {
  jest.useFakeTimers()
  const answers: boolean[] = []
  const release = Date.now() + 60 * Time.DAY
  const stop = autorun(() => answers.push(hasPassed(release)))
  jest.advanceTimersByTime(60 * Time.DAY)
  expect(answers).not.toContain(true)
  jest.advanceTimersByTime(1)
  expect(answers.at(-1)).toBe(true)
  stop()

  autorun(() => hasPassed(Date.now() + Time.DAY))()
  expect(jest.getTimerCount()).toBe(0)
})
