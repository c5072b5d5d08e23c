import { useNavigation } from "@react-navigation/native"
import { DetailGroup, HelperText, Pressable } from "@/components/ComponentsIndex"
import { SelectedOfferCategories } from "./SelectedOfferCategories"

// Not upwards, where the link is.
const HIT_SLOP = { bottom: 20, left: 20, right: 20 }

/** The first few of the chosen categories, and the way to all of them. */
export const SelectedOfferCategoriesSection = () => {
  const navigation = useNavigation()
  const viewAll = () => navigation.navigate("offersFilterStack", { screen: "categorySelect" })

  return (
    <DetailGroup
      titleTx="offers.filter.category-select.header-text"
      RightElement={<DetailGroup.ViewAll onPress={viewAll} />}
      gap="containerPaddingMd"
    >
      <Pressable
        // The link above is what the keyboard and screen readers find.
        accessible={false}
        role={undefined}
        tabIndex={-1}
        flexDirection="row"
        flexWrap="wrap"
        gap="relatedContentMargin"
        paddingTop="containerPaddingMd"
        hitSlop={HIT_SLOP}
        onPress={viewAll}
      >
        <SelectedOfferCategories />
      </Pressable>
      <HelperText fieldName="offerCategoryKeys" />
    </DetailGroup>
  )
}
