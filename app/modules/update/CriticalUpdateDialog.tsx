import { Button, Dialog, Text } from "@/components/ComponentsIndex"

type CriticalUpdateDialogProps = {
  isPending: boolean
  hasFailed: boolean
  onUpdate: () => void
  onCancel: () => void
}

/** Drawn in place, since it may show before the overlay hosts; only its buttons close it. */
const CriticalUpdateDialog = ({ isPending, hasFailed, onUpdate, onCancel }: CriticalUpdateDialogProps) => (
  <Dialog disableModal gap="contentMarginSm">
    <Text variant="bodyLgBold" textAlign="center" tx="remote-update-dialog.title" />
    <Text textAlign="center" tx="remote-update-dialog.message" />
    <Button
      tx={hasFailed ? "button.retry" : "remote-update-dialog.cta"}
      loading={isPending}
      onPress={onUpdate}
    />
    <Button variant="tertiary" tx="button.cancel" onPress={onCancel} />
  </Dialog>
)

export default CriticalUpdateDialog
