/*
 * Builds the form values for an unfiltered feed from the categories now in the store. Keys "a" and
 * "b" give { a: true, b: true }.
 */
import type { OffersFilterForm } from "@/models/offer/OffersFilterModel"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** A filter that leaves no offer out. */
export const usePristineOffersFilter = (): OffersFilterForm => {
  const { offerCategoryList } = useStores().offerCategoryStore
  return {
    locationType: "all",
    offerCategoryKeys: Object.fromEntries(offerCategoryList.map(({ key }) => [key, true])),
    sortType: "time-new",
  }
}
