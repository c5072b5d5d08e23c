/*
 * Checks the short relative times that the first import registers under two borrowed locales, with
 * and without the words for past and future.
 */
import "./RelativeTimeLocales"

import dayjs from "dayjs"

import { getRelativeTimeShortFormatLocale } from "./getRelativeTimeShortFormatLocale"

/**
 * Counts back from a fixed moment, so that results don't hang on today's date; `true` leaves out
 * "ago" and its like.
 */
const since = (amount: number, unit: "second" | "minute" | "hour" | "day" | "month" | "year") => {
  const now = dayjs("2026-06-15T12:00")
  return (["en", "sv"] as const).map((language) =>
    now.subtract(amount, unit).locale(getRelativeTimeShortFormatLocale(language)).from(now, true),
  )
}

test.each([
  [10, "second", "<1m", "<1m"],
  [1, "minute", "1m", "1m"],
  [5, "minute", "5m", "5m"],
  [1, "hour", "1h", "1t"],
  [3, "hour", "3h", "3t"],
  [1, "day", "1d", "1d"],
  [2, "day", "2d", "2d"],
  [1, "month", "1mo", "1må"],
  [7, "month", "7mo", "7må"],
  [1, "year", "12mo", "12må"],
  [15, "month", "15mo", "15må"],
  // Just short of a year and a half, which the date library rounds to one year.
  [535, "day", "12mo", "12må"],
  [2, "year", "2y", "2å"],
] as const)("%d %s(s) ago reads %s, in Swedish %s", (amount, unit, english, swedish) =>
  expect(since(amount, unit)).toEqual([english, swedish]),
)

test("dates ahead and behind, and the wording of other locales", () => {
  const now = dayjs("2026-06-15T12:00").locale("sv-fi")
  expect(now.add(2, "day").from(now)).toBe("om 2d")
  expect(now.subtract(2, "day").from(now)).toBe("för 2d sedan")
  // Plain `en` keeps its long wording, as only `en-nz` was changed.
  expect(now.locale("en").subtract(2, "day").from(now)).toBe("2 days ago")
})
