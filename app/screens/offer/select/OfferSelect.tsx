/*
 * Shared body of the offer selection for companies and departments. It passes offers, loader and
 * status on to OfferList, and opens the detail screen of the offer that is pressed.
 */
import type { ReactElement } from "react"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import type { Offer } from "@/models/ModelsIndex"
import type { OperationStatus } from "@/models/helpers/status"
import { OfferList } from "@/modules/ModulesIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { OfferSelectCard } from "./OfferSelectCard"

type OfferSelectProps = {
  offers: readonly Offer[]
  getOffers: () => void
  status: OperationStatus
  header?: ReactElement
}

/**
 * The rest goes to OfferList unchanged, so a prop added to OfferSelectProps ends up there as well.
 */
export const OfferSelect = ({ header, ...list }: OfferSelectProps) => {
  const push = usePush()
  const context = useRecordContext()
  const open = (offer: Offer) => {
    push("offerDetail", { offerKey: offer.key })
    void offer.record({ element: "crd", action: "opn", target: "offr", context })
  }
  // The header is held back while there are no offers, even if the owner is already known.
  return (
    <Screen>
      <DetailHeader headerTx="offers.select-screen.header-text" removeBorder />
      <OfferList
        {...list}
        onOfferPress={open}
        renderItem={({ item }) => <OfferSelectCard offer={item} onPress={() => open(item)} />}
        ListHeaderComponent={list.offers.length > 0 ? header : undefined}
      />
    </Screen>
  )
}
