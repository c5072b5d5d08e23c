/*
 * Lays out the outcome of redeeming an offer: a header that follows the consume status, and the
 * offer's details scrolling below it. Celebration is the last child, so its confetti is drawn over
 * both, and it is mounted only while the status is done.
 */
import { ScrollView, StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { Screen } from "@/components/ComponentsIndex"
import { type FullOffer, isConsumableOffer } from "@/models/ModelsIndex"
import { DetailsSection } from "@/modules/ModulesIndex"
import { spacing } from "@/theme/ThemeIndex"
import { Celebration } from "./Celebration"
import { ConsumeOfferFeedbackHeader } from "./ConsumeOfferFeedbackHeader"

/**
 * Builds the rows that lead the details. A row that has no value becomes null and keeps its place:
 * a consumable offer with a description and a lastConsumedAtLabel, but no consumableAtLabel, gives
 * the tag row, null and the calendar row.
 */
const getRows = (offer: FullOffer) => {
  const { consumableAtLabel, lastConsumedAtLabel } = isConsumableOffer(offer)
    ? offer.details.consumeMethod
    : { consumableAtLabel: null, lastConsumedAtLabel: null }
  return [
    offer.description ? ({ icon: "tag", title: offer.title } as const) : null,
    consumableAtLabel ? ({ icon: "clock", title: consumableAtLabel } as const) : null,
    lastConsumedAtLabel ? ({ icon: "calendar-days", title: lastConsumedAtLabel } as const) : null,
  ]
}

export const ConsumeOfferFeedback = observer(({ offer }: { offer: FullOffer }) => (
  <Screen>
    <ConsumeOfferFeedbackHeader offer={offer} />
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.details}>
      <DetailsSection
        contactDetails={offer.details.contactDetails}
        leadingItems={getRows(offer)}
        recordData={offer.recordData}
        useLayoutTransition={false}
      />
    </ScrollView>
    {offer.consumeStatus === "done" && <Celebration />}
  </Screen>
))

const styles = StyleSheet.create({
  details: { paddingHorizontal: spacing.screenPadding, paddingVertical: spacing.containerPaddingXl },
})
