import { useRoute } from "@react-navigation/native"

import { useStores } from "@/models/root-store/RootStoreIndex"

import { useViewabilityModule } from "./useViewabilityModule"

/** For lists with company ads among their rows: tells the ads' store which of them are on screen. */
export const useSetViewableBoosters = (
  context: string | null,
  moduleKey?: string,
  focusConditions?: unknown[],
) => {
  const route = useRoute()
  const getModule = useViewabilityModule(useStores().companyAdStore, {
    context,
    listKey: moduleKey ?? route.key,
    focusConditions,
  })
  return {
    setViewableBoosters: (keys: readonly string[]) => getModule()?.setViewableCompanyAds(keys),
    boosterViewabilityModule: getModule(),
  }
}
