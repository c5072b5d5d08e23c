import { isOffer } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

import { useBoostedListRecorder } from "./useBoostedListRecorder"

/** Records the offers and company ads of a list when they come into view, and at each return to them. */
export const useOfferListRecorder = (
  contextPart?: string,
  moduleKey?: string,
  focusConditions?: unknown[],
) => {
  const { recorder, viewabilityModule, boosterViewabilityModule } = useBoostedListRecorder({
    store: useStores().offerStore,
    isItem: isOffer,
    setViewable: (module, keys) => module.setViewableOffers(keys),
    keyPrefix: "offer_viewability",
    contextPart,
    moduleKey,
    focusConditions,
  })
  return { offerListRecorder: recorder, offerViewabilityModule: viewabilityModule, boosterViewabilityModule }
}
