import { yupResolver } from "@hookform/resolvers/yup"
import type { PropsWithChildren } from "react"
import { FormProvider, type Resolver, useForm } from "react-hook-form"
import { observer } from "mobx-react-lite"
import type { OffersFilterForm } from "@/models/offer/OffersFilterModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useOffersFilterSchema } from "./useOffersFilterSchema"

/** One form for all screens of the filter. What isn't applied goes with it. */
export const OffersFilterFormProvider = observer(({ children }: PropsWithChildren) => {
  const { offerStore, offerCategoryStore } = useStores()
  const { locationType, offerCategories, sortType } = offerStore.filter
  const form = useForm<OffersFilterForm>({
    defaultValues: {
      locationType,
      offerCategoryKeys: Object.fromEntries(
        offerCategoryStore.offerCategoryList.map(({ key }) => [key, offerCategories.has(key)]),
      ),
      sortType,
    },
    resolver: yupResolver(useOffersFilterSchema()) as unknown as Resolver<OffersFilterForm>,
  })
  return <FormProvider {...form}>{children}</FormProvider>
})
