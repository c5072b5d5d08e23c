/*
 * Turns the form's ticks into category models. useWatch subscribes to the field, so a component
 * using this renders again when a tick changes.
 */
import { useWatch } from "react-hook-form"
import type { OffersFilterForm } from "@/models/offer/OffersFilterModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { getTrueKeys } from "@/utils/getTrueKeys"

/** The categories that are ticked in the form. */
export const useSelectedValues = () => {
  const { offerCategoriesByKeys } = useStores().offerCategoryStore
  const ticks = useWatch<OffersFilterForm, "offerCategoryKeys">({ name: "offerCategoryKeys" })
  return offerCategoriesByKeys(getTrueKeys(ticks))
}
