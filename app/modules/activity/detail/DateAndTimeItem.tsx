/*
 * Shows the time of the screen's activity and opens the calendar sheet from the subtitle.
 * `isAdding` is the sheet's `open`: the press turns it on and the dismissal turns it off, without
 * which a second press would change nothing. A successful save is recorded with the keys and names
 * of the activity and its department.
 */
import { observer } from "mobx-react-lite"
import { ListItem } from "@/components/ComponentsIndex"
import { useToggle } from "@/hooks/useToggle"
import { logger } from "@/utils/logger/LoggerIndex"
import { AddToCalendarModal } from "../add-to-calendar/AddToCalendarModal"
import { useScreenActivity } from "./ScreenActivityContext"

/** When the activity is, and a way to copy it into the device's calendar. */
export const DateAndTimeItem = observer(() => {
  // Read from the context, so this needs `ActivityDetailScreenProvider` above it.
  const { key, title, formattedTimeRange, saveToCalendarDetails, departmentKey, departmentName } =
    useScreenActivity()
  const [isAdding, setIsAdding] = useToggle()

  return (
    <>
      <ListItem
        icon="calendar-days"
        title={formattedTimeRange}
        subtitleTx="activity.add-to-calendar.button-text"
        onSubtitlePress={() => {
          setIsAdding.on()
          logger.log(`presentCalendarPicker with activity ${key}`)
        }}
      />
      <AddToCalendarModal
        event={saveToCalendarDetails}
        open={isAdding}
        onDismiss={setIsAdding.off}
        onSuccess={() =>
          logger._record("save_activity_to_calendar", {
            activity_key: key,
            activity_name: title,
            department_key: departmentKey,
            department_name: departmentName,
          })
        }
      />
    </>
  )
})
DateAndTimeItem.displayName = "DateAndTimeItem"
