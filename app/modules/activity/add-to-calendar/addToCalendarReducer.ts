/*
 * Holds the state of adding an event to a calendar and the changes between its statuses. An action
 * sets its status whatever the status was before, so the right order is up to whoever dispatches.
 * The path leads from `idle` through fetching to the calendars, the permission note or an error,
 * and from the calendars through saving to done or an error.
 */
import type { DeviceCalendar } from "@/platform/calendar/contract"
import { assertUnreachable } from "@/utils/assertUnreachable"

export type AddToCalendarState = {
  calendars: DeviceCalendar[]
  /**
   * Cleared when fetching or saving begins and on `setIdle`, so an old failure doesn't linger.
   */
  error?: unknown
  status:
    | "idle"
    | "getCalendarsPending"
    | "getCalendarsDone"
    | "getCalendarsError"
    | "needsPermission"
    | "saveToCalendarPending"
    | "saveToCalendarDone"
    | "saveToCalendarError"
}

export type AddToCalendarAction =
  | { type: "setInitializing" }
  | { type: "setNeedsPermission" }
  | { type: "setCalendars"; calendars: DeviceCalendar[] }
  | { type: "setGetCalendarsError"; error: unknown }
  | { type: "setSaveToCalendarPending" }
  | { type: "setSaveToCalendarDone" }
  | { type: "setSaveToCalendarError"; error: unknown }
  | { type: "setIdle" }

export const initialState: AddToCalendarState = { calendars: [], status: "idle" }

export const addToCalendarReducer = (
  state: AddToCalendarState,
  action: AddToCalendarAction,
): AddToCalendarState => {
  switch (action.type) {
    case "setInitializing":
      return { ...state, status: "getCalendarsPending", error: undefined }
    case "setNeedsPermission":
      return { ...state, status: "needsPermission" }
    case "setCalendars":
      // These calendars stay through saving and `setIdle`, until another fetch succeeds.
      return { ...state, status: "getCalendarsDone", calendars: action.calendars }
    case "setGetCalendarsError":
      return { ...state, status: "getCalendarsError", error: action.error }
    case "setSaveToCalendarPending":
      return { ...state, status: "saveToCalendarPending", error: undefined }
    case "setSaveToCalendarDone":
      return { ...state, status: "saveToCalendarDone" }
    case "setSaveToCalendarError":
      return { ...state, status: "saveToCalendarError", error: action.error }
    case "setIdle":
      return { ...state, status: "idle", error: undefined }
    default:
      // The cases above cover the whole union, which narrows `action` to `never` here.
      return assertUnreachable(action)
  }
}
