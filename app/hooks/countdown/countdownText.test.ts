/*
 * Checks the countdown text against a table of remaining times around its limits: a full day, ten
 * seconds, zero and below.
 */
import { Time } from "@/utils/Time"
import { type CountdownOptions, getCountdownText } from "./countdownText"

/**
 * Built from local parts because the date is formatted in local time, which keeps the first row
 * true in every time zone.
 */
const target = new Date(2026, 4, 7, 18, 30).getTime()

test.each<[string, number, CountdownOptions]>([
  ["7 May, 26 18:30", Time.DAY, { removeSpaces: true }],
  ["23 : 59 : 59", Time.DAY - 1, {}],
  ["00 : 00 : 10", 10_000, {}],
  ["00 : 00 : 09.7", 9_750, {}],
  ["00 : 00 : 09", 9_750, { minFrequency: "seconds" }],
  ["00:04:59", 299_000, { removeSpaces: true }],
  ["00 : 00 : 00.0", 0, {}],
  ["00 : 00 : 00", -1, {}],
])("reads %s with %i ms left", (text, timeLeft, options) => {
  expect(getCountdownText(target, timeLeft, options)).toBe(text)
})
