/*
 * Lists offers with shared defaults for the empty state, scrolling and the recording of viewed
 * items. Without offers the empty state carries the retry; once there are some, a footer takes
 * over that part. Remaining props are spread last, so a caller can replace any of these defaults.
 */
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { List, OfferCard } from "@/components/ComponentsIndex"
import type { ListProps } from "@/components/list/List"
import { useOfferListRecorder } from "@/hooks/HooksIndex"
import type { Offer } from "@/models/ModelsIndex"
import { spacing } from "@/theme/ThemeIndex"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"
import { MissingOffers } from "./MissingOffers"

/**
 * The data prop is left out because offers takes its place.
 */
export type OfferListProps = Partial<Omit<ListProps<Offer>, "data">> & {
  offers: readonly Offer[]
  getOffers: () => void
  /**
   * Gets the offer, not a press event, so the caller decides where to go.
   */
  onOfferPress: (offer: Offer) => void
}

export const OfferList = observer(({ offers, getOffers, status, onOfferPress, ...rest }: OfferListProps) => {
  const { offerListRecorder } = useOfferListRecorder()
  return (
    <List
      data={offers}
      renderItem={({ item, index }) => (
        <OfferCard offer={item} showSeparator={index > 0} onPress={() => onOfferPress(item)} />
      )}
      removeSeparator
      status={status}
      emptyState={{ icon: "building-office-2", tx: "career.offers-screen.placeholder", refresher: getOffers }}
      ListFooterComponent={offers.length > 0 ? <MissingOffers {...{ status, getOffers }} /> : undefined}
      extendsToBottomEdge
      contentContainerStyle={styles.content}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      viewabilityConfig={VIEWABILITY_CONFIG}
      onViewableItemsChanged={offerListRecorder}
      {...rest}
    />
  )
})

/**
 * A contentContainerStyle from the caller replaces this one instead of merging with it, and the
 * padding goes with it.
 */
const styles = StyleSheet.create({ content: { paddingBottom: spacing.containerPaddingMd } })
