import { useCompanyAdsModuleRecorder, useCompanyListRecorder } from "@/hooks/HooksIndex"
import { useViewabilityHandler } from "@/hooks/viewability/useViewabilityHandler"
import { useReturnToList } from "./useReturnToList"

export const COMPANY_FEED_MODULE_KEY = "company-feed"

/** Records the companies and ads that the student sees in the list, and again at each return to it. */
export const useCompanyFeedViewability = (isVisible: boolean) => {
  const { companyListRecorder, companyViewabilityModule, boosterViewabilityModule } = useCompanyListRecorder(
    undefined,
    COMPANY_FEED_MODULE_KEY,
    [isVisible],
  )
  const { companyAdModuleRecorder } = useCompanyAdsModuleRecorder(COMPANY_FEED_MODULE_KEY)
  useReturnToList(isVisible, () => {
    companyViewabilityModule?.recordImpressions()
    boosterViewabilityModule?.recordImpressions()
  })

  return useViewabilityHandler((change) => {
    companyListRecorder(change)
    companyAdModuleRecorder(change)
  })
}
