/*
 * An icon button that starts the transfer of the ticket in the item's context, through the
 * function that the screen provides. The props' type leaves out icon and onPress, so callers can
 * place it but not repurpose it.
 */
import { ActionButton } from "@/components/ComponentsIndex"
import type { ActionButtonProps } from "@/components/button/ActionButton"
import { translate } from "@/i18n/I18nIndex"
import { useTicketItemContext } from "./TicketItemContext"
import { useTransferTicket } from "./TransferTicketContext"

export const TransferTicketButton = (props: Omit<ActionButtonProps, "icon" | "onPress">) => {
  const { ticket } = useTicketItemContext()
  return (
    <ActionButton
      icon="paper-airplane"
      aria-label={translate("ticket.transfer-ticket:button-text")}
      onPress={useTransferTicket(ticket)}
      {...props}
    />
  )
}
