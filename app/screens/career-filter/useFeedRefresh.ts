import { useStores } from "@/models/root-store/RootStoreIndex"
import type { CareerFilterStackParamList } from "@/utils/navigation/routes"

const RECORD_CONTEXT = "updt_fltr"

/**
 * Starts the feed that the student sees over at once, and the other one when it is next shown. The server keeps the
 * filter, and is sent it only when it has changed.
 */
export const useFeedRefresh = ({ context }: CareerFilterStackParamList["careerFilter"]) => {
  const { companyStore, jobStore } = useStores()
  const isJob = context === "job"

  return ({ hasNewFilter }: { hasNewFilter: boolean }) => {
    const [shown, hidden] = isJob ? [jobStore, companyStore] : [companyStore, jobStore]
    hidden.setShouldRefreshFeed(true)
    if (hasNewFilter) return void shown.updateFilter()
    shown.setShouldRefreshFeed(true)
    void (isJob ? jobStore.getJobFeed : companyStore.getCompanyFeed)(RECORD_CONTEXT, true)
  }
}
