import { useStores } from "@/models/root-store/RootStoreIndex"
import type { CareerFilterStackParamList } from "@/utils/navigation/routes"

/** Filters the feed that the student sees anew at once, and the other one when it is next shown. */
export const useFeedRefresh = ({ context }: CareerFilterStackParamList["careerFilter"]) => {
  const { companyStore, jobStore } = useStores()
  const [shown, hidden] = context === "job" ? [jobStore, companyStore] : [companyStore, jobStore]
  return () => {
    void shown.updateFilter()
    hidden.setShouldRefreshFeed(true)
  }
}
