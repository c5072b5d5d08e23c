import { useRoute } from "@react-navigation/native"

import { isCompany, isCompanyAd } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

import { useSetViewableBoosters } from "./useSetViewableBoosters"
import { useViewabilityHandler } from "./useViewabilityHandler"
import { useViewabilityModule } from "./useViewabilityModule"

/** Records the companies and company ads of a list when they come into view, and at each return to them. */
export const useCompanyListRecorder = (
  contextPart?: string,
  moduleKey?: string,
  focusConditions?: unknown[],
) => {
  const context = useRecordContext(contextPart)
  const route = useRoute()
  const getModule = useViewabilityModule(useStores().companyStore, {
    context,
    listKey: moduleKey ?? `company_viewability_${route.key}`,
    focusConditions,
  })
  const { setViewableBoosters, boosterViewabilityModule } = useSetViewableBoosters(
    context,
    moduleKey,
    focusConditions,
  )

  const companyListRecorder = useViewabilityHandler(({ changed, viewableItems }) => {
    for (const { item, isViewable } of changed) {
      if (!isViewable) continue
      if (isCompany(item) || isCompanyAd(item)) item.recordImpression({ element: "crd", context })
    }
    const items = viewableItems.map(({ item }) => item)
    getModule()?.setViewableCompanies(items.filter(isCompany).map(({ key }) => key))
    setViewableBoosters(items.filter(isCompanyAd).map(({ key }) => key))
  })

  return { companyListRecorder, companyViewabilityModule: getModule(), boosterViewabilityModule }
}
