/*
 * Builds the filter's validation from the category keys in the store, and builds it anew only when
 * those keys change.
 */
import { useMemo } from "react"
import { object } from "yup"
import { checkboxGroupSchema } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Wants one category at least. */
export const useOffersFilterSchema = () => {
  const { offerCategoryKeys } = useStores().offerCategoryStore
  return useMemo(
    () => object({ offerCategoryKeys: checkboxGroupSchema(offerCategoryKeys) }),
    [offerCategoryKeys],
  )
}
