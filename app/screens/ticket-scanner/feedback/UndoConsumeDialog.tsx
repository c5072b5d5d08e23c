/*
 * Asks for confirmation before undoConsume runs on the service's morvellsTicket, and shows nothing
 * until that ticket's undoingConsume is set. One status drives the whole dialog: "pending" makes
 * the button load and disables cancel, while "error" turns the button into a retry and adds a
 * toaster. Cancelling and dismissing both end in resetUndoConsume.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { Button, Dialog, Text, Toaster } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

const texts = "ticket-scanner.ticket-details.unconsume-ticket"

/** Asks before a ticket is made valid again. */
export const UndoConsumeDialog = observer(() => {
  const { morvellsTicket } = useStores().ticketScannerService
  const { bottom } = useSafeAreaInsets()
  // The hooks stand above this return, so they run in the same order whether or not the dialog
  // shows.
  if (!morvellsTicket?.undoingConsume) return null

  const { resetUndoConsume, undoConsume, undoConsumeStatus } = morvellsTicket
  // A failed attempt leaves the dialog open, and the retry calls the same undoConsume again.
  const hasFailed = undoConsumeStatus === "error"
  const isPending = undoConsumeStatus === "pending"
  return (
    <>
      <Dialog aria-label={translate(`${texts}.title`)} gap="contentMarginSm" onDismiss={resetUndoConsume}>
        <Text role="heading" variant="bodyLgBold" textAlign="center" tx={`${texts}.title`} />
        <Text textAlign="center" tx={`${texts}.information`} />
        <Button
          tx={hasFailed ? "button.retry" : `${texts}.button-text`}
          loading={isPending}
          onPress={() => void undoConsume()}
        />
        <Button variant="tertiary" tx="button.cancel" disabled={isPending} onPress={resetUndoConsume} />
      </Dialog>
      {hasFailed && (
        <Toaster variant="alert" tx="error.generic:one-line" modalHost="root" bottomInset={bottom} />
      )}
    </>
  )
})
