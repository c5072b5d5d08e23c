/*
 * Lists the store's feed offers in a scroller that passes its movements on to the caller. The
 * store holds the offers and the status, so fetching and refreshing only call it, and the observer
 * redraws the list with the result. Opening an offer pushes its detail screen and records the
 * press with the surrounding context.
 */
import { observer } from "mobx-react-lite"
import { OfferCard } from "@/components/ComponentsIndex"
import { ScrollerUnderBar, type ScrollReports } from "@/components/list/ScrollerUnderBar"
import { useOfferListRecorder } from "@/hooks/HooksIndex"
import type { Offer } from "@/models/offer/OfferModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"

/** The offers that suit the filter. */
export const OfferFeed = observer((props: ScrollReports) => {
  const { feedOffers, getOffersByFilter, getOffersByFilterStatus } = useStores().offerStore
  const { offerListRecorder } = useOfferListRecorder(undefined, "offer-feed")
  const context = useRecordContext()
  const push = usePush()

  // The second argument is what sets a refresh apart from the dataFetcher's call, which passes the
  // context alone.
  const refresh = () => {
    void getOffersByFilter("offr_fd", true)
    logger.recordUserAction("pull_to_refresh_offer_search")
  }
  const open = (offer: Offer) => {
    push("offerDetail", { offerKey: offer.key })
    void offer.record({ element: "crd", action: "opn", target: "offr", context })
  }
  // The caller's props are spread last and win over those set here. The first card has no
  // separator, so separators fall only between cards.
  return (
    <ScrollerUnderBar
      data={feedOffers}
      status={getOffersByFilterStatus}
      renderItem={({ item, index }) => (
        <OfferCard offer={item} showSeparator={index > 0} onPress={() => open(item)} />
      )}
      dataFetcher={() => getOffersByFilter("offr_fd")}
      onEndReachedThreshold={1}
      refresher={refresh}
      emptyState={{ icon: "tag", tx: "offers.empty-state.feed" }}
      onViewableItemsChanged={offerListRecorder}
      {...props}
    />
  )
})
