import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { Box, List } from "@/components/ComponentsIndex"
import { LABELED_CHECKBOX_MIN_HEIGHT } from "@/components/checkbox/checkboxLayout"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { spacing } from "@/theme/ThemeIndex"
import { OfferCategoryCheckbox } from "./OfferCategoryCheckbox"
import { SelectAllField } from "./SelectAllField"

const Gap = () => <Box height={spacing.relatedContentMargin} />

export const OfferCategoryList = observer(() => {
  const { offerCategoryList } = useStores().offerCategoryStore
  const { bottom } = useSafeAreaInsets()
  return (
    <List
      data={offerCategoryList}
      renderItem={({ item }) => <OfferCategoryCheckbox category={item} />}
      ListHeaderComponent={<SelectAllField />}
      ItemSeparatorComponent={Gap}
      estimatedItemSize={LABELED_CHECKBOX_MIN_HEIGHT}
      contentContainerStyle={{
        padding: spacing.containerPaddingMd,
        paddingBottom: spacing.containerPaddingMd + bottom,
      }}
    />
  )
})
