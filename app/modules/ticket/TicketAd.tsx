import { observer } from "mobx-react-lite"
import { BoosterPressable, Image } from "@/components/ComponentsIndex"
import { useLinker } from "@/hooks/HooksIndex"
import type { CompanyAd } from "@/models/placeholders"
import { usePush } from "@/utils/navigation/usePush"
import { buildContext } from "@/utils/records/buildContext"
import { useFocusEvent } from "@/utils/records/useFocusEvent"
import { useTicketItemContext } from "./TicketItemContext"
import { TICKET_WIDTH } from "./ticketLayout"

const BANNER_HEIGHT = (TICKET_WIDTH * 13) / 73

/** The banner of a company at the head of a ticket. */
export const TicketAd = observer(({ companyAd }: { companyAd: CompanyAd }) => {
  const { ticket } = useTicketItemContext()
  const { redirectUrl, company, bannerImage } = companyAd
  const openLink = useLinker(redirectUrl)
  const push = usePush()
  useFocusEvent(ticket.recordBoosterAdImpressionOnFocus)

  const open = async () => {
    const isLeaving = Boolean(redirectUrl)
    const recorded = companyAd.record(
      {
        element: "crd",
        action: "opn",
        target: "bst",
        context: buildContext("tckt", "crsl", "scrn"),
        metadata: { activity_key: ticket.activityKey },
      },
      isLeaving,
    )
    if (!isLeaving) return push("companyProfile", { companyKey: company.key })
    await recorded
    await openLink()
  }

  return (
    <BoosterPressable companyAd={companyAd} backgroundColor="background" onPress={() => void open()}>
      <Image source={bannerImage.get("lg")} width={TICKET_WIDTH} height={BANNER_HEIGHT} />
    </BoosterPressable>
  )
})
