/*
 * Checks that an event is written to the calendar whose id it names and to no other, with
 * `expo-calendar` mocked in memory.
 */
import { deviceCalendars } from "./deviceCalendars"

/**
 * What each calendar has received, by id. Jest moves `jest.mock` above the other code, and its
 * factory may use this variable because the name begins with `mock`.
 */
const mockWritten: Record<string, object[]> = { default: [], chosen: [], latest: [] }

jest.mock("expo-calendar", () => {
  const find = (id: string) => ({
    id,
    createEvent: async (event: object) => {
      mockWritten[id]!.push(event)
    },
  })
  return {
    EntityTypes: {},
    ExpoCalendar: { get: async (id: string) => find(id) },
    getCalendars: async () => Object.keys(mockWritten).map(find),
    getDefaultCalendarSync: () => find("default"),
  }
})

test("an event goes into the calendar that was chosen", async () => {
  const event = {
    startDate: "2026-03-01T17:00:00.000Z",
    endDate: "2026-03-01T23:30:00.000Z",
    location: "Nya Matsalen",
    alarms: [{ relativeOffset: -60 }],
  }
  // Takes the middle calendar, so that saving to the first or the last one would fail the test.
  const [, chosen] = await deviceCalendars.findCalendars()
  const texts = { description: "Three courses", notes: "Sittning" }
  await deviceCalendars.saveEvent("Sittning", { ...event, ...texts, calendarId: chosen!.id })
  expect(mockWritten).toEqual({
    default: [],
    latest: [],
    chosen: [{ ...event, title: "Sittning", notes: "Three courses" }],
  })
})
