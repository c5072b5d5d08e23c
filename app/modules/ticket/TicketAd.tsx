/*
 * Shows a company's banner across the full width of the ticket and opens the ad when pressed. The
 * ticket from the item's context supplies the activity key that goes along with the opening, and
 * its own method for recording an impression.
 */
import { observer } from "mobx-react-lite"
import { BoosterPressable, Image, useOpenCompanyAd } from "@/components/ComponentsIndex"
import type { CompanyAd } from "@/models/company-ad/CompanyAdModel"
import { buildContext } from "@/utils/records/buildContext"
import { useFocusEvent } from "@/utils/records/useFocusEvent"
import { useTicketItemContext } from "./TicketItemContext"
import { TICKET_AD_RATIO } from "./ticketLayout"
import { useTicketScreenContext } from "./TicketScreenContext"

/** The banner of a company at the head of a ticket. */
export const TicketAd = observer(({ companyAd }: { companyAd: CompanyAd }) => {
  const { ticket } = useTicketItemContext()
  // The height follows from this width by TICKET_AD_RATIO, the same ratio that
  // getTicketItemDimensions reserves room with, so the two must stay in step.
  const { width } = useTicketScreenContext().itemDimensions
  const open = useOpenCompanyAd(companyAd, {
    target: "bst",
    context: buildContext("tckt", "crsl", "scrn"),
    metadata: { activity_key: ticket.activityKey },
  })
  // Passed on uncalled, for the hook to run.
  useFocusEvent(ticket.recordBoosterAdImpressionOnFocus)

  return (
    <BoosterPressable companyAd={companyAd} backgroundColor="background" onPress={open}>
      <Image source={companyAd.bannerImage.get("lg")} width={width} height={TICKET_AD_RATIO * width} />
    </BoosterPressable>
  )
})
