/*
 * Shows offers in a carousel within the home feed's frame, with a button to the offers tab.
 * Whenever the cards in view change, it records impressions and tells the offer store which offers
 * are visible. The exported component only sets the record context, which the button, the module
 * and the cards inside it read.
 */
import { useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { ActionButton, Carousel } from "@/components/ComponentsIndex"
import { useViewabilityHandler } from "@/hooks/HooksIndex"
import { translate } from "@/i18n/I18nIndex"
import { isOffer, type Offer } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { FeedModuleFrame } from "@/modules/feed-module/FeedModuleFrame"
import { logger, useViewLogger } from "@/utils/logger/LoggerIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"
import { OfferCarouselCard } from "./OfferCarouselCard"
import { OFFER_FEED_MODULE_HEIGHT, OFFER_FEED_MODULE_PADDING_VERTICAL, styles } from "./offerFeedModuleLayout"

type OfferFeedModuleProps = { offers: readonly Offer[] }

const ExploreOffersButton = ({ offerCount }: { offerCount: number }) => {
  const navigation = useNavigation()
  const context = useRecordContext()
  const open = () => {
    // The explorer sits in a stack within the tabs, so the target is given as nested screens.
    navigation.navigate("bottomTabs", { screen: "offersStack", params: { screen: "offersExplorer" } })
    const metadata = { offer_count: offerCount }
    void logger.record({ element: "btn_icn", action: "opn", target: "offrs", metadata, context })
  }
  return (
    <ActionButton
      icon="arrow-right-circle"
      aria-label={translate("navigation.tab-bar-title.offers")}
      onPress={open}
    />
  )
}

const Module = observer(({ offers }: OfferFeedModuleProps) => {
  const { offerStore } = useStores()
  const context = useRecordContext()
  useViewLogger("event_feed_offer_ads", undefined, undefined, [offerStore.offerFeedModuleIsViewable])

  // `changed` also holds cards that went out of view, hence the check of `isViewable`. Say A and B
  // are in view and a swipe brings C in for A: C gets an impression, and the store receives the
  // keys of B and C. Impressions need the whole module to count as viewable, but the store is
  // updated either way.
  const recordOffers = useViewabilityHandler(({ changed, viewableItems }) => {
    if (offerStore.offerFeedModuleIsViewable) {
      for (const { item, isViewable } of changed) {
        if (isViewable && isOffer(item)) item.recordImpression({ element: "crd", context })
      }
    }
    const visible = viewableItems.map(({ item }) => item).filter(isOffer)
    offerStore.setViewableHomeFeedOffers(visible.map(({ key }) => key))
  })

  return (
    <FeedModuleFrame
      titleTx="offers.feed-carousel.title"
      button={<ExploreOffersButton offerCount={offers.length} />}
      minHeight={OFFER_FEED_MODULE_HEIGHT}
      paddingVertical={OFFER_FEED_MODULE_PADDING_VERTICAL}
    >
      <Carousel
        data={offers}
        renderItem={({ item }) => <OfferCarouselCard offer={item} />}
        contentContainerStyle={styles.carouselContent}
        viewabilityConfig={VIEWABILITY_CONFIG}
        onViewableItemsChanged={recordOffers}
      />
    </FeedModuleFrame>
  )
})
// Replaces the bare name "Module" in React's developer tools. The component is separate because a
// component can't read a context from a provider that it renders itself.
Module.displayName = "OfferFeedModule"

/** The home feed's row of offers, with a way to all of them. */
export const OfferFeedModule = (props: OfferFeedModuleProps) => (
  <RecordContextProvider context={["offr", "crsl"]}>
    <Module {...props} />
  </RecordContextProvider>
)
