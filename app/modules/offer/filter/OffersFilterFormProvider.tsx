/*
 * Fills a form from the offer filter in the store and shares it with the screens below through
 * context. Edits stay in the form and don't touch the store here.
 */
import type { PropsWithChildren } from "react"
import { FormProvider, useForm } from "react-hook-form"
import { observer } from "mobx-react-lite"
import type { OffersFilterForm } from "@/models/offer/OffersFilterModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { resolverOf } from "@/utils/forms/resolverOf"
import { useOffersFilterSchema } from "./useOffersFilterSchema"

/** One form for all screens of the filter. What isn't applied goes with it. */
export const OffersFilterFormProvider = observer(({ children }: PropsWithChildren) => {
  const { offerStore, offerCategoryStore } = useStores()
  const { locationType, offerCategories, sortType } = offerStore.filter
  // The defaults count at the first render only. Each category gets a flag: with a and b in the
  // list and only b in the filter, the keys are { a: false, b: true }.
  const form = useForm<OffersFilterForm>({
    defaultValues: {
      locationType,
      offerCategoryKeys: Object.fromEntries(
        offerCategoryStore.offerCategoryList.map(({ key }) => [key, offerCategories.has(key)]),
      ),
      sortType,
    },
    resolver: resolverOf(useOffersFilterSchema()),
  })
  return <FormProvider {...form}>{children}</FormProvider>
})
