/*
 * Joins the companies list with the loading of its feed, under one record context. Loading sits in
 * a component that draws nothing, so a change of the refresh flag renders that one and not the
 * list. Leaving the tab closes the company sheet.
 */
import { useCallback } from "react"
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useCompanyProfileModalContext } from "@/modules/ModulesIndex"
import { useViewLogger } from "@/utils/logger/LoggerIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { CareerTab } from "./tab/CareerTab"
import { useFeedData } from "./useFeedData"

const CompanyData = observer(() => {
  const { getCompanyFeed, shouldRefreshFeed } = useStores().companyStore
  // Comes from the provider in CompaniesTab, so this has to be rendered inside it; elsewhere the
  // context falls back to an empty string.
  const context = useRecordContext() ?? ""
  useFeedData(
    useCallback(() => getCompanyFeed(context), [getCompanyFeed, context]),
    shouldRefreshFeed,
  )
  return null
})

export const CompaniesTab = () => {
  const { sheetRef } = useCompanyProfileModalContext()
  useViewLogger("companies_tab")
  // Looks the ref up at the time of the call, as the sheet may not be mounted yet when the tab
  // renders.
  const closeSheet = () => sheetRef.current?.close()
  useNavigationEvents("blur", closeSheet, [sheetRef])

  return (
    <RecordContextProvider context="cr_job_tb">
      <CareerTab context="company" closeSheet={closeSheet} />
      {/* Last, as the list waits for the first page that it has asked for itself. */}
      <CompanyData />
    </RecordContextProvider>
  )
}
