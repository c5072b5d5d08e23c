/*
 * Turns the offer's end date and website into list items and hands them to the shared details
 * section, ahead of the contact details. Either item is null when it doesn't apply, and the end
 * date stays first.
 */
import { observer } from "mobx-react-lite"
import type { ListItemProps } from "@/components/list-item/ListItem"
import { type FullOffer, isOnlineOffer } from "@/models/ModelsIndex"
import { DetailsSection } from "@/modules/details/DetailsSection"
import { useOpenOffer } from "../useOpenOffer"

/** Until when the offer holds, the way to its website for those who may use it, and whom to ask. */
export const OfferDetails = observer(({ offer }: { offer: FullOffer }) => {
  const { details, formattedEndDate: endDate, recordData } = offer
  const openOffer = useOpenOffer(offer, { code: "dtls_sctn" })

  const endItem: ListItemProps | null = endDate
    ? { icon: "calendar-days", titleTx: "offers.end-date", titleTxOptions: { endDate } }
    : null
  // The hook's function checks again that the offer is online, but not that the account is
  // eligible. This condition alone keeps the link from those who may not use the offer.
  const websiteItem: ListItemProps | null =
    isOnlineOffer(offer) && details.accountIsEligible
      ? {
          icon: "globe-americas",
          titleTx: "offers.main-cta.go-to-website",
          titleProps: { onPress: () => void openOffer() },
        }
      : null

  return (
    <DetailsSection
      contactDetails={details.contactDetails}
      leadingItems={[endItem, websiteItem]}
      recordData={recordData}
      useLayoutTransition={false}
    />
  )
})
