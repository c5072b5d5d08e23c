/*
 * Words the shared update prompt for a critical update and draws it in place. A failed attempt
 * turns the update button into a retry; no onDismiss is passed, so only the two buttons answer.
 */
import { UpdatePrompt } from "./UpdatePrompt"

type CriticalUpdateDialogProps = {
  isPending: boolean
  hasFailed: boolean
  onUpdate: () => void
  onCancel: () => void
}

/** May show before the overlay hosts do. */
const CriticalUpdateDialog = ({ isPending, hasFailed, ...answers }: CriticalUpdateDialogProps) => (
  <UpdatePrompt
    isInPlace
    titleTx="remote-update-dialog.title"
    messageTx="remote-update-dialog.message"
    updateTx={hasFailed ? "button.retry" : "remote-update-dialog.cta"}
    isUpdating={isPending}
    {...answers}
  />
)

export default CriticalUpdateDialog
