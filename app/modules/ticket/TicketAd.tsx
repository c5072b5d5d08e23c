import { observer } from "mobx-react-lite"
import { BoosterPressable, Image, useOpenCompanyAd } from "@/components/ComponentsIndex"
import type { CompanyAd } from "@/models/company-ad/CompanyAdModel"
import { buildContext } from "@/utils/records/buildContext"
import { useFocusEvent } from "@/utils/records/useFocusEvent"
import { useTicketItemContext } from "./TicketItemContext"
import { useTicketScreenContext } from "./TicketScreenContext"

const ASPECT_RATIO = 13 / 73

/** The banner of a company at the head of a ticket. */
export const TicketAd = observer(({ companyAd }: { companyAd: CompanyAd }) => {
  const { ticket } = useTicketItemContext()
  const { width } = useTicketScreenContext().itemDimensions
  const open = useOpenCompanyAd(companyAd, {
    target: "bst",
    context: buildContext("tckt", "crsl", "scrn"),
    metadata: { activity_key: ticket.activityKey },
  })
  useFocusEvent(ticket.recordBoosterAdImpressionOnFocus)

  return (
    <BoosterPressable companyAd={companyAd} backgroundColor="background" onPress={open}>
      <Image source={companyAd.bannerImage.get("lg")} width={width} height={ASPECT_RATIO * width} />
    </BoosterPressable>
  )
})
