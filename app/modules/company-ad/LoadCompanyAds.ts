import { useCallback } from "react"
import { useData } from "@/hooks/data/useData"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

/** Keeps the carousel's ads fresh for as long as it is shown. */
export const LoadCompanyAds = () => {
  const { getCompanyAds } = useStores().companyAdStore
  const context = useRecordContext() ?? ""
  useData({ fetcher: useCallback(() => getCompanyAds("carousel", context), [getCompanyAds, context]) })
  return null
}
