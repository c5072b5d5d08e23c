/*
 * Lists a checkbox for each offer category, with one above them that selects all. The header gets
 * the store's keys as its field names, so both it and the rows work from offerCategoryStore.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { List } from "@/components/ComponentsIndex"
import { CheckboxGap } from "@/components/checkbox/CheckboxGap"
import { SelectAllField } from "@/components/checkbox/SelectAllField"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { spacing } from "@/theme/ThemeIndex"
import { OfferCategoryCheckbox } from "./OfferCategoryCheckbox"

export const OfferCategoryList = observer(() => {
  const { offerCategoryKeys, offerCategoryList } = useStores().offerCategoryStore
  // Added to the bottom padding alone: with an inset of 34, the list ends containerPaddingMd + 34
  // above the edge.
  const { bottom } = useSafeAreaInsets()
  return (
    <List
      data={offerCategoryList}
      renderItem={({ item }) => <OfferCategoryCheckbox category={item} />}
      ListHeaderComponent={<SelectAllField name="offerCategoryKeys" fieldNames={offerCategoryKeys} />}
      ItemSeparatorComponent={CheckboxGap}
      contentContainerStyle={{
        padding: spacing.containerPaddingMd,
        paddingBottom: spacing.containerPaddingMd + bottom,
      }}
    />
  )
})
