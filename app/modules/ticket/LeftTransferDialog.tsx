/*
 * Watches the ticket store for a ticket with news and shows a dialog about its failed transfer,
 * with the recipient's address and the failure's text. Dismissing the dialog and pressing the
 * button both call the ticket's forgetFailedTransfer.
 */
import { observer } from "mobx-react-lite"
import { Button, Dialog, Text } from "@/components/ComponentsIndex"
import { useOpenChange } from "@/hooks/useOpenChange"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Tells whoever has left the form of a transfer that this has failed, wherever they are by then. */
export const LeftTransferDialog = observer(() => {
  const ticket = useStores().ticketStore.ticketWithNews
  // Stands before the early return, because hooks must run on every render and this one is told
  // about closing as well.
  useOpenChange(ticket !== undefined)
  if (!ticket) return null

  const { latestRecipient: email, transferFailure, forgetFailedTransfer } = ticket
  const titleTx = "ticket.transfer.left-transfer:title"
  return (
    <Dialog aria-label={translate(titleTx, { email })} gap="contentMarginSm" onDismiss={forgetFailedTransfer}>
      <Text role="heading" variant="bodyLgBold" textAlign="center" tx={titleTx} txOptions={{ email }} />
      <Text textAlign="center" text={transferFailure} />
      <Button tx="button.got-it" onPress={forgetFailedTransfer} />
    </Dialog>
  )
})
