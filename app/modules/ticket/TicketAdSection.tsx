/*
 * Shows the booster ad of the ticket's activity, and nothing when either of them is missing.
 */
import { observer } from "mobx-react-lite"
import { TicketAd } from "./TicketAd"
import { useTicketItemContext } from "./TicketItemContext"

export const TicketAdSection = observer(() => {
  const boosterAd = useTicketItemContext().ticket.activity?.boosterAd
  return boosterAd ? <TicketAd companyAd={boosterAd} /> : null
})
