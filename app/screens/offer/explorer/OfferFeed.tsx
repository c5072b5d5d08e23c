import { observer } from "mobx-react-lite"
import { useScrollToTop } from "@react-navigation/native"
import type { SharedValue } from "react-native-reanimated"
import { OfferCard } from "@/components/ComponentsIndex"
import { InfiniteScroller } from "@/components/list/InfiniteScroller"
import { useOfferListRecorder } from "@/hooks/HooksIndex"
import { useExtraPadding } from "@/hooks/sliding-bar/useExtraPadding"
import { useListOffset } from "@/hooks/sliding-bar/useListOffset"
import type { Offer } from "@/models/offer/OfferModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { EXTENSION_HEIGHT } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"

type OfferFeedProps = {
  /** The list keeps its scroll offset here. */
  y: SharedValue<number>
  onContentSizeChange: (width: number, height: number) => void
}

/** The offers that suit the filter, with room for the filter bar over their top. */
export const OfferFeed = observer(({ y, onContentSizeChange }: OfferFeedProps) => {
  const { feedOffers, getOffersByFilter, getOffersByFilterStatus } = useStores().offerStore
  const context = useRecordContext()
  const push = usePush()
  const { extraPadding, setContentHeight, setScrollViewHeight } = useExtraPadding()
  const { listRef, ref } = useListOffset<Offer>(y)
  useScrollToTop(listRef)
  const { offerListRecorder } = useOfferListRecorder(undefined, "offer-feed")

  const refresh = () => {
    void getOffersByFilter("offr_fd", true)
    logger.recordUserAction("pull_to_refresh_offer_search")
  }
  const open = (offer: Offer) => {
    push("offerDetail", { offerKey: offer.key })
    void offer.record({ element: "crd", action: "opn", target: "offr", context })
  }
  return (
    <InfiniteScroller
      ref={ref}
      data={feedOffers}
      status={getOffersByFilterStatus}
      renderItem={({ item, index }) => (
        <OfferCard offer={item} showSeparator={index > 0} onPress={() => open(item)} />
      )}
      dataFetcher={() => void getOffersByFilter("offr_fd")}
      onEndReachedThreshold={1}
      refresher={refresh}
      progressViewOffset={EXTENSION_HEIGHT}
      emptyState={{ icon: "tag", tx: "offers.empty-state.feed", style: { paddingBottom: EXTENSION_HEIGHT } }}
      onContentSizeChange={(width, height) => {
        onContentSizeChange(width, height)
        setContentHeight(height)
      }}
      onLayout={({ nativeEvent }) => setScrollViewHeight(nativeEvent.layout.height)}
      contentContainerStyle={{ paddingTop: EXTENSION_HEIGHT, paddingBottom: extraPadding }}
      extendsToBottomEdge
      removeSeparator
      removeClippedSubviews
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      viewabilityConfig={VIEWABILITY_CONFIG}
      onViewableItemsChanged={offerListRecorder}
    />
  )
})
