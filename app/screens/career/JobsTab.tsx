/*
 * Joins the jobs list with the loading of its feed, and marks the jobs as visited whenever the tab
 * gets the focus. Leaving the tab closes the job sheet, which is mounted outside the tab and
 * reached through a context.
 */
import { useCallback } from "react"
import { useFocusEffect } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useJobModalContext } from "@/modules/ModulesIndex"
import { useViewLogger } from "@/utils/logger/LoggerIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { CareerTab } from "./tab/CareerTab"
import { useFeedData } from "./useFeedData"

/**
 * Kept apart from the list so that a new refresh flag renders only this.
 */
const JobData = observer(() => {
  const { getJobFeed, shouldRefreshFeed } = useStores().jobStore
  useFeedData(
    useCallback(() => getJobFeed(), [getJobFeed]),
    shouldRefreshFeed,
  )
  return null
})

export const JobsTab = () => {
  const { jobStore } = useStores()
  const { sheetRef } = useJobModalContext()
  useViewLogger("jobs_tab")
  const closeSheet = () => sheetRef.current?.close()
  useNavigationEvents("blur", closeSheet, [sheetRef])
  // The focus effect runs again whenever its callback changes, so useCallback keeps it to once per
  // focus. The visit also empties the badge on the tab.
  useFocusEffect(useCallback(() => jobStore.setVisitedJobsTab(), [jobStore]))

  return (
    <RecordContextProvider context="cr_job_tb">
      <CareerTab context="job" closeSheet={closeSheet} />
      <JobData />
    </RecordContextProvider>
  )
}
