/*
 * Checks the order of headers, ads, carousel and activities in the calendar feed. Ads are plain
 * strings and activities little more than a day, so that the expected rows can be read at a
 * glance.
 */
import { getCalendarFeed, isDateSectionHeaderData } from "./getCalendarFeed"

// Fixes today at noon on 11 May 2026, on which the header for earlier activities depends.
beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 4, 11, 12) }))
afterAll(() => jest.useRealTimers())

/** Each activity is the day of May on which it starts. Headers show as their text and the day of their key. */
const rowsOf = (days: number[], ads: string[], hasCarousel: boolean) => {
  const activities = days.map((day) => ({ day, startDate: new Date(2026, 4, day, 18) }))
  return getCalendarFeed({ activities, ads, hasCarousel }).map((row) => {
    // Ads and the carousel's marker are strings and show as they are.
    if (typeof row === "string") return row
    // Text and key can differ: "Mon 11 May/9" stands under today, but its key falls on 9 May.
    if (isDateSectionHeaderData(row))
      return `${row.formattedStartDate}/${new Date(Number(row.key)).getDate()}`
    return row.day
  })
}

/**
 * Enough to reach the slots before the first, third and sixth activity.
 */
const sixOn20 = Array(6).fill(20)

test.each([
  ["an empty calendar has no ads either", [], ["ad"], true, []],
  [
    "what began earlier shows under today",
    ...[[9, 11, 12], [], false],
    ["Mon 11 May/9", 9, 11, "Tue 12 May/12", 12],
  ],
  ["a day has one header", [12, 12, 14], [], false, ["Tue 12 May/12", 12, 12, "Thu 14 May/14", 14]],
  ["without ads, there is no carousel", sixOn20, [], true, ["Wed 20 May/20", ...sixOn20]],
  [
    "the first slot without an ad ends them",
    ...[sixOn20, ["ad"], true],
    ["Wed 20 May/20", "ad", 20, 20, "CAREER_ADS", 20, 20, 20, 20],
  ],
  [
    "an ad takes the slot of a missing carousel",
    ...[sixOn20, ["a", "b", "c", "d"], false],
    ["Wed 20 May/20", "a", 20, 20, "b", 20, 20, 20, "c", 20],
  ],
  [
    "a new day begins before its ad",
    ...[[20, 20, 20, 20, 20, 21], ["a", "b"], true],
    ["Wed 20 May/20", "a", 20, 20, "CAREER_ADS", 20, 20, 20, "Thu 21 May/21", "b", 21],
  ],
] as [string, number[], string[], boolean, unknown[]][])("%s", (_, days, ads, hasCarousel, rows) =>
  expect(rowsOf(days, ads, hasCarousel)).toEqual(rows),
)
