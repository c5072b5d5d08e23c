import { useRoute } from "@react-navigation/native"

import { isCompanyAd } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

import { useViewabilityHandler } from "./useViewabilityHandler"
import { useViewabilityModule } from "./useViewabilityModule"

/**
 * Records the ads of a carousel that is itself a row of a list. They only count as seen while that row is on screen,
 * which the list tells with `useCompanyAdsModuleRecorder`.
 */
export const useCompanyAdListRecorder = (moduleKey?: string) => {
  const context = useRecordContext()
  const route = useRoute()
  const getModule = useViewabilityModule(useStores().companyAdStore, {
    context,
    listKey: moduleKey ?? route.key,
    isViewable: false,
  })

  return useViewabilityHandler(({ changed, viewableItems }) => {
    const module = getModule()
    if (module?.isViewable) {
      for (const { item, isViewable } of changed) {
        if (isViewable && isCompanyAd(item)) item.recordImpression({ element: "crd", context })
      }
    }
    const ads = viewableItems.map(({ item }) => item).filter(isCompanyAd)
    module?.setViewableCompanyAds(ads.map(({ key }) => key))
  })
}
