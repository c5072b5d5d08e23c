/*
 * Checks the long and the short text of the same ranges together: within a day, past midnight,
 * over whole days and up to midnight sharp.
 */
import { formatTimeRange, formatTimeRangeShort } from "./formatTimeRange"

/**
 * Month 4 is May. Seconds become 59 only when milliseconds are given, so may(11, 23, 59, 999) is
 * the day's last millisecond.
 */
const may = (day: number, hour = 0, minute = 0, rest = 0) =>
  new Date(2026, 4, day, hour, minute, rest && 59, rest)

test.each([
  [may(11, 18), may(11, 20, 30), "Mon 11 May, 18:00–20:30", "18:00 - 20:30"],
  [may(11, 21), may(12, 2), "Mon 11 May, 21:00 – Tue 12 May, 02:00", "11 May, 21:00 - 12 May, 02:00"],
  [may(11), may(11, 23, 59, 999), "Mon 11 May, 00:00–23:59", "All day event"],
  [may(11), may(12, 23, 59, 999), "Mon 11 May, 00:00 – Tue 12 May, 23:59", "11 May - 12 May"],
  [may(11), may(12), "Mon 11 May, 00:00 – Tue 12 May, 00:00", "11 May, 00:00 - 12 May, 00:00"],
])("from %s to %s", (start, end, long, short) =>
  expect([formatTimeRange(start, end), formatTimeRangeShort(start, end)]).toEqual([long, short]),
)
