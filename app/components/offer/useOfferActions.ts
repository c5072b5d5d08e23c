import { ActionIcon } from "@/components/button/ActionIcon"
import type { ActionItem } from "@/components/cover-image-header/actions/ActionItem"
import type { Offer } from "@/models/offer/OfferModel"
import { useRecordContext } from "@/utils/records/useRecordContext"

/** What a student can do with an offer, for its card's menu and its screen's header. */
export const useOfferActions = (offer: Offer): ActionItem[] => {
  const context = useRecordContext()
  return [
    {
      icon: ActionIcon.Save,
      toggled: offer.isSaved,
      tx: "offers.action.save",
      onPress: () => void offer.toggleSaved(),
    },
    {
      icon: ActionIcon.Share,
      tx: "offers.action.share",
      onPress: () => void offer.share(context),
    },
  ]
}
