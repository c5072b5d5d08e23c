/*
 * Shows the sheet in which the user picks a device calendar for an event. `open` both presents the
 * sheet and starts the hook's steps, and the hook's status then decides whether the content is a
 * spinner, the calendars, the permission note or a result. Choosing a calendar calls `save`, which
 * moves the status on. Dismissal ends the visit in the hook and then tells the parent, whose
 * `open` must turn false before the sheet can be presented again.
 */
import { useEffect, useRef } from "react"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { Box, SheetBackdrop, SheetModal, Spinner } from "@/components/ComponentsIndex"
import type { SheetModalMethods } from "@/components/sheet/SheetModal"
import { translate } from "@/i18n/I18nIndex"
import { BottomSheetView } from "@/platform/bottomSheet/bottomSheet"
import { deviceCalendars } from "@/platform/calendar/deviceCalendars"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"
import { CalendarList } from "./CalendarList"
import { CalendarPermissionNote } from "./CalendarPermissionNote"
import { CalendarResult } from "./CalendarResult"
import type { CalendarEvent } from "./saveEventToCalendar"
import { useAddToCalendar } from "./useAddToCalendar"

type AddToCalendarModalProps = {
  event: CalendarEvent
  /** Opens the sheet. It closes by itself: `onDismiss` must set this back. */
  open: boolean
  onDismiss: () => void
  onSuccess: () => void
}

type ContentProps = Omit<ReturnType<typeof useAddToCalendar>, "close"> & { onEscape: () => void }

/**
 * No branch matches the `idle` status, so the content is empty before the hook has begun and after
 * it has closed.
 */
const Content = ({ status, calendars, save, onEscape }: ContentProps) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <Box
      {...useOverlayFocus(onEscape)}
      aria-label={translate("activity.add-to-calendar.button-text")}
      paddingHorizontal="screenPadding"
      style={{ paddingBottom: bottom }}
    >
      <Box paddingBottom="containerPaddingLg">
        {(status === "getCalendarsPending" || status === "saveToCalendarPending") && <Spinner />}
        {status === "getCalendarsDone" && (
          <CalendarList calendars={calendars} onChoose={(calendarId) => void save(calendarId)} />
        )}
        {status === "needsPermission" && <CalendarPermissionNote />}
        {status === "saveToCalendarDone" && <CalendarResult variant="success" tx={deviceCalendars.savedTx} />}
        {(status === "getCalendarsError" || status === "saveToCalendarError") && (
          <CalendarResult variant="failure" tx="activity.add-to-calendar.failure" />
        )}
      </Box>
    </Box>
  )
}

/** Copies an event into one of the device's calendars. */
export const AddToCalendarModal = ({ event, open, onDismiss, onSuccess }: AddToCalendarModalProps) => {
  const sheet = useRef<SheetModalMethods>(null)
  const { close, ...progress } = useAddToCalendar({ event, open, onSuccess })

  // Handles the opening only. When `open` turns false nothing is dismissed here, because that
  // change follows from the sheet's own `onDismiss`.
  useEffect(() => {
    if (open) sheet.current?.present()
  }, [open])

  // With content panning off, drags over the calendars are left to their scroll view.
  // `accessible={false}` keeps the sheet from being one single element to a screen reader, which
  // would hide the rows inside it.
  return (
    <SheetModal
      ref={sheet}
      backdropComponent={SheetBackdrop}
      enableDynamicSizing
      enablePanDownToClose
      enableContentPanningGesture={false}
      accessible={false}
      onDismiss={() => {
        // Ends the visit, so that a fetch or a save still under way no longer changes the state.
        close()
        onDismiss()
      }}
    >
      <BottomSheetView>
        <Content {...progress} onEscape={() => sheet.current?.dismiss()} />
      </BottomSheetView>
    </SheetModal>
  )
}
