/*
 * Asks for the feed on mounting and shows a spinner until that settles, unless the store already
 * has a calendar: then the list stands at once and the request runs behind it. A failure ends the
 * spinner too, which leaves it to the list to show the status.
 */
import { useEffect, useState } from "react"
import { Spinner } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { Calendar } from "./Calendar"

export const CalendarContainer = () => {
  const { activityStore } = useStores()
  const [isLoading, setIsLoading] = useState(!activityStore.hasCalendar)
  useEffect(() => {
    void activityStore.getCalendarFeed().finally(() => setIsLoading(false))
  }, [activityStore])

  if (isLoading) return <Spinner flex={1} backgroundColor="background" />
  return (
    <RecordContextProvider context="cal_scrn">
      <Calendar />
    </RecordContextProvider>
  )
}
