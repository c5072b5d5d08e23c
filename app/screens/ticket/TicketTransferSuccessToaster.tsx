/*
 * Puts up a toast for five seconds while the activity has a ticket in transfer, and draws nothing
 * otherwise. Dismissing it calls the ticket's own reset of its e-mail transfer status.
 */
import { observer } from "mobx-react-lite"
import { Toaster } from "@/components/ComponentsIndex"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import type { Activity } from "@/models/ModelsIndex"
import { Time } from "@/utils/Time"

/** Names whom a ticket has just been sent to. */
export const TicketTransferSuccessToaster = observer(({ activity }: { activity: Activity }) => {
  const { tabBarCompensation } = useTabBarContext()
  const ticket = activity.ticketInTransfer
  if (!ticket) return null

  // The key ties the toast to its ticket, so another ticket gets a new one.
  return (
    <Toaster
      key={ticket.key}
      tx="ticket.transfer.email-transferred-to"
      txOptions={{ email: ticket.emailTransferredTo ?? "" }}
      bottomInset={tabBarCompensation}
      timeout={5 * Time.SECOND}
      onDismiss={ticket.resetTransferTicketByEmailStatus}
    />
  )
})
