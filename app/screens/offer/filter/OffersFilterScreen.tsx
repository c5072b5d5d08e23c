/*
 * Lays out the filter screen: the reset link and the sections scroll, while the button that
 * applies them stays below. The parts get no props and talk to each other through the form context
 * and the stores. No form is created here, so the screen has to be rendered inside a form
 * provider, or the parts' useFormContext finds nothing.
 */
import { ScrollView, StyleSheet } from "react-native"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { spacing } from "@/theme/ThemeIndex"
import { useScreenRecord } from "@/utils/records/useScreenRecord"
import { LocationTypesSection } from "./LocationTypesSection"
import { OffersFilterButtonStack } from "./OffersFilterButtonStack"
import { ResetLink } from "./ResetLink"
import { SelectedOfferCategoriesSection } from "./SelectedOfferCategoriesSection"
import { SortTypesSection } from "./SortTypesSection"

/** Edits which offers the feed shows. Closing it without applying drops all changes. */
export const OffersFilterScreen = () => {
  useScreenRecord("offr_fltr")
  return (
    <Screen>
      <DetailHeader modal removeBorder headerTx="offers.filter.header-text" />
      <ScrollView contentContainerStyle={styles.content}>
        <ResetLink />
        <LocationTypesSection />
        <SelectedOfferCategoriesSection />
        <SortTypesSection />
      </ScrollView>
      <OffersFilterButtonStack />
    </Screen>
  )
}

const styles = StyleSheet.create({
  content: {
    gap: spacing.contentMarginLg,
    paddingHorizontal: spacing.screenPadding,
    paddingVertical: spacing.scrollPaddingVertical,
  },
})
