import type { TxKeyPath } from "@/i18n/I18nIndex"

export type CalendarPermission = "authorized" | "denied" | "undetermined"

export type DeviceCalendar = {
  id: string
  title: string
  color: string
  /** Events may be written into it. */
  allowsModifications: boolean
}

export type EventDetails = {
  calendarId: string
  /** As ISO 8601 texts in UTC, like the end. */
  startDate: string
  endDate: string
  description: string
  notes: string
  location?: string
  /** In minutes from the start; what comes before it is negative. */
  alarms: { relativeOffset: number }[]
}

export type DeviceCalendars = {
  checkPermission(): Promise<CalendarPermission>
  /** Asks the user, where that can still change the answer. */
  requestPermission(): Promise<CalendarPermission>
  findCalendars(): Promise<DeviceCalendar[]>
  saveEvent(title: string, details: EventDetails): Promise<void>
  /** Says what has become of a saved event. */
  savedTx: TxKeyPath
}
