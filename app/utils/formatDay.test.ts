/*
 * Checks which commas Swedish drops: those before the day or the year go, the one before the time
 * stays.
 */
import "dayjs/locale/sv"

import dayjs from "dayjs"
import { formatDay } from "./formatDay"

// The locale is global, so it is put back after each case.
afterEach(() => dayjs.locale("en"))

test.each([
  ["en", "Saturday, 26 Dec", "Sat 26 Dec, 2026", "26 Dec, 19:00"],
  ["sv", "lördag 26 dec", "lör 26 dec 2026", "26 dec, 19:00"],
])("writes days as people do in %s", (language, withWeekday, withYear, withTime) => {
  dayjs.locale(language)
  // Months count from 0, so 11 is December.
  const date = new Date(2026, 11, 26, 19)
  expect(formatDay(date, "dddd, D MMM")).toBe(withWeekday)
  expect(formatDay(date, "ddd D MMM, YYYY")).toBe(withYear)
  expect(formatDay(date, "D MMM, HH:mm")).toBe(withTime)
})
