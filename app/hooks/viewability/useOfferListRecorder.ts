import { useRoute } from "@react-navigation/native"

import { isCompanyAd, isOffer } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

import { useSetViewableBoosters } from "./useSetViewableBoosters"
import { useViewabilityHandler } from "./useViewabilityHandler"
import { useViewabilityModule } from "./useViewabilityModule"

/** Records the offers and company ads of a list when they come into view, and at each return to them. */
export const useOfferListRecorder = (
  contextPart?: string,
  moduleKey?: string,
  focusConditions?: unknown[],
) => {
  const context = useRecordContext(contextPart)
  const route = useRoute()
  const getModule = useViewabilityModule(useStores().offerStore, {
    context,
    listKey: moduleKey ?? `offer_viewability_${route.key}`,
    focusConditions,
  })
  const { setViewableBoosters, boosterViewabilityModule } = useSetViewableBoosters(
    context,
    moduleKey,
    focusConditions,
  )

  const offerListRecorder = useViewabilityHandler(({ changed, viewableItems }) => {
    for (const { item, isViewable } of changed) {
      if (!isViewable) continue
      if (isOffer(item) || isCompanyAd(item)) item.recordImpression({ element: "crd", context })
    }
    const items = viewableItems.map(({ item }) => item)
    getModule()?.setViewableOffers(items.filter(isOffer).map(({ key }) => key))
    setViewableBoosters(items.filter(isCompanyAd).map(({ key }) => key))
  })

  return { offerListRecorder, offerViewabilityModule: getModule(), boosterViewabilityModule }
}
