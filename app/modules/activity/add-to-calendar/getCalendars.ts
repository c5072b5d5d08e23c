import { deviceCalendars } from "@/platform/calendar/deviceCalendars"

/** The calendars that events can be written into. Asks the user for the permission if need be. */
export const getCalendars = async () => {
  const current = await deviceCalendars.checkPermission()
  const permission = current === "authorized" ? current : await deviceCalendars.requestPermission()
  if (permission !== "authorized") return "permissionDenied"

  const calendars = await deviceCalendars.findCalendars()
  return calendars.filter(({ allowsModifications }) => allowsModifications)
}
