/*
 * Reaches the phone's calendars through `expo-calendar` and turns its permissions and calendars
 * into the contract's types. An id from `findCalendars` leads `saveEvent` back to the calendar in
 * which it creates the event.
 */
import {
  EntityTypes,
  ExpoCalendar,
  getCalendarPermissions,
  getCalendars,
  requestCalendarPermissions,
} from "expo-calendar"
import type { CalendarPermission, DeviceCalendars } from "./contract"

/**
 * Any status besides `granted` and `denied` counts as undetermined.
 */
const toPermission = ({ status }: { status: string }): CalendarPermission => {
  if (status === "granted") return "authorized"
  return status === "denied" ? "denied" : "undetermined"
}

export const deviceCalendars: DeviceCalendars = {
  checkPermission: async () => toPermission(await getCalendarPermissions()),
  requestPermission: async () => toPermission(await requestCalendarPermissions()),
  findCalendars: async () => {
    // Without the type, iOS would want access to the reminders as well.
    const calendars = await getCalendars(EntityTypes.EVENT)
    // The contract requires a title and a color, so a missing one becomes an empty text or
    // `transparent`.
    return calendars.map(({ id, title, color, allowsModifications }) => ({
      id,
      title: title ?? "",
      color: color ?? "transparent",
      allowsModifications,
    }))
  },
  saveEvent: async (title, { calendarId, description, notes, startDate, endDate, location, alarms }) => {
    // When the lookup rejects, nothing is created and the caller gets the error.
    const calendar = await ExpoCalendar.get(calendarId)
    // Both systems have one text beside the title, which they call notes.
    await calendar.createEvent({ title, startDate, endDate, location, alarms, notes: description || notes })
  },
  savedTx: "activity.add-to-calendar.success",
}
