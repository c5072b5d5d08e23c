import { FeedModuleType } from "@/models/feed/FeedModuleType"
import { useStores } from "@/models/root-store/RootStoreIndex"

import { useViewabilityHandler } from "./useViewabilityHandler"

/** For lists that hold the carousel of company ads as a row: tells the carousel whether it is on screen. */
export const useCompanyAdsModuleRecorder = (moduleKey: string) => {
  const { companyAdStore } = useStores()
  const companyAdModuleRecorder = useViewabilityHandler(({ changed }) => {
    const row = changed.find(({ item }) => item === FeedModuleType.CareerAds)
    const module = companyAdStore.viewabilityModuleByKey(moduleKey)
    if (!row || !module) return
    module.setIsViewable(row.isViewable)
    module.recordImpressions()
  })
  return { companyAdModuleRecorder }
}
