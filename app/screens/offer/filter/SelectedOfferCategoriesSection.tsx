/*
 * Feeds the general SelectionSection with the ticked categories, cut down to key and label, and
 * with the store's total. Viewing all opens the category screen. Nothing is handed back on return:
 * useSelectedValues watches the form, so a changed tick renders this section again.
 */
import { useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { SelectionSection } from "@/components/checkbox/SelectionSection"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useSelectedValues } from "./useSelectedValues"

export const SelectedOfferCategoriesSection = observer(() => {
  const navigation = useNavigation()
  const { offerCategoryCount } = useStores().offerCategoryStore
  return (
    <SelectionSection
      name="offerCategoryKeys"
      titleTx="offers.filter.category-select.header-text"
      emptyTx="offers.filter.category-select.empty-state"
      allSelectedLabel={translate("offers.filter.category-select.all-selected")}
      selected={useSelectedValues().map(({ key, labelWithEmoji }) => ({ key, label: labelWithEmoji }))}
      count={offerCategoryCount}
      onViewAll={() => navigation.navigate("offersFilterStack", { screen: "categorySelect" })}
    />
  )
})
