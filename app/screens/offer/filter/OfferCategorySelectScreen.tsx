/*
 * Shows the category checkboxes in a modal, or a placeholder while the store has no categories. It
 * has no button to apply: ticks belong to the surrounding form, and reach the offers when that is
 * submitted.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useScreenRecord } from "@/utils/records/useScreenRecord"
import { OfferCategoryList } from "./OfferCategoryList"

/** Ticks categories in the form of the filter. */
export const OfferCategorySelectScreen = observer(() => {
  const { hasOfferCategories } = useStores().offerCategoryStore
  useScreenRecord("offr_fltr_slct_cat")
  return (
    <Screen>
      <DetailHeader modal removeBorder headerTx="offers.filter.category-select.header-text" />
      {hasOfferCategories ? <OfferCategoryList /> : <NoDataView icon="trophy" />}
    </Screen>
  )
})
