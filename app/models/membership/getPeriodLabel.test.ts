/*
 * Checks the label for a full range and for each open side, and that a lifetime membership ignores
 * its start.
 */
import { getPeriodLabel } from "./getPeriodLabel"

/**
 * Counts months from 1, while `Date` counts from 0: 12 becomes 11, December.
 */
const day = (year: number, month: number, date: number) => new Date(year, month - 1, date)

test.each([
  [day(2025, 1, 1), day(2025, 12, 31), "1 Jan – 31 Dec 2025"],
  [day(2024, 9, 1), day(2025, 8, 31), "1 Sep 2024 – 31 Aug 2025"],
  [null, day(2025, 8, 31), "Valid thru 31 Aug 2025"],
  [day(2025, 1, 1), null, "1 Jan 2025 –"],
])("from %s to %s reads %s", (validFrom, validTo, label) => {
  expect(getPeriodLabel({ isLifetime: false, validFrom, validTo })).toBe(label)
  expect(getPeriodLabel({ isLifetime: true, validFrom, validTo: null })).toBe("Lifetime")
})
