import { getPeriodLabel } from "./getPeriodLabel"

const day = (year: number, month: number, date: number) => new Date(year, month - 1, date)

test.each([
  [day(2025, 1, 1), day(2025, 12, 31), "1 Jan – 31 Dec 2025"],
  [day(2024, 9, 1), day(2025, 8, 31), "1 Sep 2024 – 31 Aug 2025"],
  [null, day(2025, 8, 31), "Valid thru 31 Aug 2025"],
  [day(2025, 1, 1), null, "Lifetime"],
])("from %s to %s reads %s", (from, to, label) => expect(getPeriodLabel(from, to)).toBe(label))
