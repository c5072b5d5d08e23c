/*
 * Runs the add-to-calendar hook against a mocked device calendar. `open` renders the hook as
 * already opened and waits for the fetch to settle; the tests then call `save` and `close` on the
 * result. They cover the permission answers, a double press, a failed save with a new visit after
 * it, and calendars that arrive after closing.
 */
import { act, renderHook } from "@testing-library/react-native"
import type { CalendarPermission, DeviceCalendar } from "@/platform/calendar/contract"
import { deviceCalendars } from "@/platform/calendar/deviceCalendars"
import { logger } from "@/utils/logger/LoggerIndex"
import { useAddToCalendar } from "./useAddToCalendar"

jest.mock("@/platform/calendar/deviceCalendars", () => ({
  deviceCalendars: {
    checkPermission: jest.fn(),
    requestPermission: jest.fn(),
    findCalendars: jest.fn(),
    saveEvent: jest.fn(),
  },
}))
const device = jest.mocked(deviceCalendars)

const own: DeviceCalendar = { id: "own", title: "Ada", color: "#ff0000", allowsModifications: true }
/**
 * Can't be modified, so it must be missing from the calendars that the hook offers.
 */
const holidays: DeviceCalendar = { ...own, id: "holidays", allowsModifications: false }
const event = {
  title: "Sittning",
  startDate: "2026-03-01T17:00:00.000Z",
  endDate: "2026-03-01T23:00:00.000Z",
  description: "Three courses",
  notes: "Sittning",
  alarms: [{ relativeOffset: -60 }],
}

beforeEach(() => {
  jest.spyOn(logger, "error").mockImplementation(() => {})
  device.checkPermission.mockResolvedValue("authorized")
  device.findCalendars.mockResolvedValue([holidays, own])
  // The reset also forgets earlier calls, which the test that compares the whole list of saves
  // relies on.
  device.saveEvent.mockReset().mockResolvedValue()
})

const open = async () => {
  const onSuccess = jest.fn()
  const { result, rerender } = renderHook(
    ({ open }: { open: boolean }) => useAddToCalendar({ event, open, onSuccess }),
    { initialProps: { open: true } },
  )
  // Lets the promises for the permission and the calendars settle inside `act`, so that the status
  // is past pending when a test reads it.
  await act(async () => {})
  return { result, rerender, onSuccess }
}

test.each<[CalendarPermission, CalendarPermission, string]>([
  ["undetermined", "authorized", "getCalendarsDone"],
  ["undetermined", "denied", "needsPermission"],
  ["denied", "denied", "needsPermission"],
])("asks when the permission is %s, and takes %s for the answer", async (current, answer, status) => {
  device.checkPermission.mockResolvedValue(current)
  device.requestPermission.mockResolvedValue(answer)
  expect((await open()).result.current.status).toBe(status)
})

test("writes the event once into the chosen calendar, however quickly it is pressed", async () => {
  const { result, onSuccess } = await open()
  expect(result.current.calendars).toEqual([own])

  const { save } = result.current
  // Both calls use the `save` of the same render, before a new status can take the list away. The
  // second finds its visit already marked as saving and returns without writing.
  await act(async () => void (await Promise.all([save("own"), save("own")])))
  const { title, ...details } = event
  expect(device.saveEvent.mock.calls).toEqual([[title, { ...details, calendarId: "own" }]])
  expect(onSuccess).toHaveBeenCalledTimes(1)
  expect(result.current.status).toBe("saveToCalendarDone")
})

test("a failure to write shows, and the next visit can try again", async () => {
  const { result, rerender, onSuccess } = await open()
  device.saveEvent.mockRejectedValueOnce(new Error("The calendar is gone"))
  await act(() => result.current.save("own"))
  expect([result.current.status, onSuccess.mock.calls.length]).toEqual(["saveToCalendarError", 0])

  // Closing and opening each raise the visit number, which lifts the block that the failed save
  // left behind. `open` has to pass through false, because the effect that starts a visit runs
  // when it changes.
  act(() => result.current.close())
  rerender({ open: false })
  rerender({ open: true })
  await act(async () => {})
  await act(() => result.current.save("own"))
  expect(result.current.status).toBe("saveToCalendarDone")
})

test("what arrives after the sheet has closed doesn't open it again", async () => {
  let answer = (_: DeviceCalendar[]) => {}
  // Keeps the fetch pending until the test calls `answer`, which here comes after `close`.
  device.findCalendars.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  const { result } = await open()
  act(() => result.current.close())
  await act(async () => answer([own]))
  expect(result.current.status).toBe("idle")
})
