/*
 * Draws a header with the owner's name above a list of offers, for any caller that has both. It
 * loads nothing by itself: the caller's getOffers serves as the list's fetcher and as its
 * refresher.
 */
import { DetailHeader } from "@/components/ComponentsIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import type { OperationStatus } from "@/models/helpers/status"
import type { Offer } from "@/models/offer/OfferModel"
import { OfferList } from "@/modules/ModulesIndex"
import { usePush } from "@/utils/navigation/usePush"

type OwnerOffersProps = {
  ownerName: string
  offers: Offer[]
  getOffers: () => void
  status: OperationStatus
}

/** All offers of a company or a department. */
export const OwnerOffers = ({ ownerName, getOffers, ...list }: OwnerOffersProps) => {
  const push = usePush()
  // The push comes first and the record isn't awaited, so a slow record can't delay the opening.
  // The context is a fixed text, whatever provider surrounds the list.
  const open = (offer: Offer) => {
    push("offerDetail", { offerKey: offer.key })
    void offer.record({ element: "crd", action: "opn", target: "offr", context: "offr_lst_scrn" })
  }
  return (
    <>
      <DetailHeader headerTx="offers.header-text.owner-offers" headerTxOptions={{ ownerName }} />
      <OfferList
        {...list}
        getOffers={getOffers}
        refresher={getOffers}
        onOfferPress={open}
        {...useDetailScreenListLayout()}
      />
    </>
  )
}
