import { useEffect, useReducer, useRef } from "react"
import { logger } from "@/utils/logger/LoggerIndex"
import { useEvent } from "@/utils/useEvent"
import { type AddToCalendarAction, addToCalendarReducer, initialState } from "./addToCalendarReducer"
import { getCalendars } from "./getCalendars"
import { type CalendarEvent, saveEventToCalendar } from "./saveEventToCalendar"

type Options = { event: CalendarEvent; open: boolean; onSuccess: () => void }

/** The steps from the permission to the saved event. They begin anew each time that `open` becomes true. */
export const useAddToCalendar = ({ event, open, onSuccess }: Options) => {
  const [state, dispatch] = useReducer(addToCalendarReducer, initialState)

  // What is still under way when the sheet closes must not show in it when it opens again.
  const visit = useRef(0)
  const savingVisit = useRef(0)
  const dispatchWithin = (current: number) => (action: AddToCalendarAction) => {
    if (current === visit.current) dispatch(action)
  }

  const start = useEvent(async () => {
    const proceed = dispatchWithin(++visit.current)
    proceed({ type: "setInitializing" })
    try {
      const calendars = await getCalendars()
      if (calendars !== "permissionDenied") return proceed({ type: "setCalendars", calendars })
      proceed({ type: "setNeedsPermission" })
      logger.log("Calendar permission denied")
    } catch (error) {
      proceed({ type: "setGetCalendarsError", error })
      logger.error(error)
    }
  })
  useEffect(() => {
    if (open) void start()
  }, [open, start])

  const save = async (calendarId: string) => {
    // A double press comes before the list has gone.
    if (savingVisit.current === visit.current) return
    savingVisit.current = visit.current
    const proceed = dispatchWithin(visit.current)
    proceed({ type: "setSaveToCalendarPending" })
    logger.log("onMenuItemPress")
    try {
      await saveEventToCalendar(event, calendarId)
      proceed({ type: "setSaveToCalendarDone" })
      onSuccess()
    } catch (error) {
      proceed({ type: "setSaveToCalendarError", error })
      logger.error(error)
    }
  }

  const close = () => {
    visit.current++
    dispatch({ type: "setIdle" })
  }

  return { ...state, save, close }
}
