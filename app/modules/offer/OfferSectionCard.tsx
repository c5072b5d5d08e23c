/*
 * Wraps the shared offer card for use in a section: a press pushes the offer's detail screen and
 * records the opening.
 */
import { OfferCard } from "@/components/ComponentsIndex"
import type { Offer } from "@/models/ModelsIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"

export const OfferSectionCard = ({ offer }: { offer: Offer }) => {
  const push = usePush()
  const context = useRecordContext()
  const open = () => {
    push("offerDetail", { offerKey: offer.key })
    // Not awaited, so the screen opens without waiting for the record.
    void offer.record({ element: "crd", action: "opn", target: "offr", context })
  }
  return <OfferCard offer={offer} showSeparator paddingHorizontal={undefined} onPress={open} />
}
