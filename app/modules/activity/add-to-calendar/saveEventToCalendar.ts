/*
 * Hands an event to the device's calendar module, with the title on its own and the chosen
 * calendar's id among the details.
 */
import type { EventDetails } from "@/platform/calendar/contract"
import { deviceCalendars } from "@/platform/calendar/deviceCalendars"

export type CalendarEvent = Omit<EventDetails, "calendarId"> & { title: string }

export const saveEventToCalendar = ({ title, ...details }: CalendarEvent, calendarId: string) =>
  deviceCalendars.saveEvent(title, { ...details, calendarId })
