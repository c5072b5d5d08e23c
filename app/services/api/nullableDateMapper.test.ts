/*
 * Checks which dates count as none, and that a text and a number give the same milliseconds.
 */
import { nullableDateMapper } from "./nullableDateMapper"

test.each([
  [null, null],
  [undefined, null],
  ["", null],
  [0, null],
  ["soon", null],
  [1_750_000_000_000, 1_750_000_000_000],
  ["2025-06-15T15:06:40.000Z", 1_750_000_000_000],
])("the date %j is %j", (date, time) => expect(nullableDateMapper(date)).toBe(time))
