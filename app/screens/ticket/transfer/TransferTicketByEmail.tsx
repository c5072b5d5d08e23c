/*
 * Draws the form in a scroller and the send button in a footer below it. Submitting goes through
 * the form hook, while progress and failure come back through the observed ticket. Its status
 * drives the button, the scroller and the call of onSuccess.
 */
import { useEffect } from "react"
import { observer } from "mobx-react-lite"
import { Button, ScreenFooter, Text } from "@/components/ComponentsIndex"
import type { TransferFormProps } from "./TransferTicketForm"
import { TransferTicketScroller } from "./TransferTicketScroller"
import { useTransferTicketByEmailForm } from "./useTransferTicketByEmailForm"

/** Has a ticket sent to somebody who needn't have the app. */
export const TransferTicketByEmail = observer(({ ticket, onSuccess }: TransferFormProps) => {
  const { isGivenAway, transferTicketByEmailStatus, transferFailure } = ticket
  const { TransferTicketByEmailForm, submit } = useTransferTicketByEmailForm(ticket)

  // A status of "done" isn't enough until the ticket also counts as given away. The effect runs
  // again when onSuccess changes, so a parent that passes a new function on each render can be
  // called more than once.
  useEffect(() => {
    if (isGivenAway && transferTicketByEmailStatus === "done") onSuccess()
  }, [isGivenAway, transferTicketByEmailStatus, onSuccess])

  return (
    <>
      <TransferTicketScroller status={transferTicketByEmailStatus} textOnError={transferFailure}>
        {transferTicketByEmailStatus !== "done" && <Text tx="ticket.transfer.instructions" />}
        <TransferTicketByEmailForm />
      </TransferTicketScroller>
      <ScreenFooter gap="contentMarginSm">
        <Text tx="ticket.transfer.submit-info" variant="bodySm" textAlign="center" />
        <Button
          tx="button.send"
          loading={transferTicketByEmailStatus === "pending"}
          disabled={transferTicketByEmailStatus === "done"}
          onPress={() => void submit()}
        />
      </ScreenFooter>
    </>
  )
})
