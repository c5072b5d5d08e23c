/*
 * Shows a success toaster once the undo status of morvellsTicket is "done", and clears that ticket
 * when the message ends. The toaster ends it after five seconds or when dismissed; a new scan that
 * turns pending ends it sooner.
 */
import { useEffect } from "react"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { Toaster } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { Time } from "@/utils/Time"
import { useEvent } from "@/utils/useEvent"

/** Says that a ticket is valid again. The result of its scan ends with the message, or with the next scan. */
export const UndoConsumeSuccessFeedback = observer(() => {
  const service = useStores().ticketScannerService
  const { bottom } = useSafeAreaInsets()
  const isRestored = service.morvellsTicket?.undoConsumeStatus === "done"
  const isScanning = service.consumeTicketStatus === "pending"

  const dismiss = useEvent(() => {
    service.setShouldResetMorvellsTicket()
    service.resetMorvellsTicket()
  })
  // Clearing the ticket changes the store, so it waits for an effect instead of happening during
  // render.
  useEffect(() => {
    if (isRestored && isScanning) dismiss()
  }, [isRestored, isScanning, dismiss])

  if (!isRestored) return null
  return (
    <Toaster
      variant="success"
      tx="ticket-scanner.ticket-details.unconsume-ticket.success-message"
      bottomInset={bottom}
      timeout={5 * Time.SECOND}
      onDismiss={dismiss}
    />
  )
})
