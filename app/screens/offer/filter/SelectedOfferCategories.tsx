/*
 * Sums up the ticked categories: a hint for none, a single badge for all, otherwise up to five
 * badges and a count of the rest.
 */
import { observer } from "mobx-react-lite"
import { Badge, Text } from "@/components/ComponentsIndex"
import { BADGE_HEIGHT } from "@/components/badge/useBadgeDimensions"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { OfferCategoryFilterBadge } from "./OfferCategoryFilterBadge"
import { useSelectedValues } from "./useSelectedValues"

const SHOWN_COUNT = 5

export const SelectedOfferCategories = observer(() => {
  const { offerCategoryCount } = useStores().offerCategoryStore
  const categories = useSelectedValues()
  // With 7 ticked this is 2, shown as "+2"; with 3 it is -2, and no count appears.
  const hiddenCount = categories.length - SHOWN_COUNT

  // Checked before the total: with no categories in the store, 0 >= 0 would otherwise read as all
  // selected.
  if (categories.length === 0)
    return (
      <Text
        tx="offers.filter.category-select.empty-state"
        textAlign="center"
        flex={1}
        marginBottom="contentMarginSm"
      />
    )
  if (categories.length >= offerCategoryCount)
    return <Badge variant="tertiary" labelTx="offers.filter.category-select.all-selected" />
  return (
    <>
      {categories.slice(0, SHOWN_COUNT).map((category) => (
        <OfferCategoryFilterBadge key={category.key} category={category} />
      ))}
      {hiddenCount > 0 && (
        <Text text={`+${hiddenCount}`} variant="bodySm" color="textSecondary" lineHeight={BADGE_HEIGHT} />
      )}
    </>
  )
})
