import { Button, Dialog, Text } from "@/components/ComponentsIndex"
import { type TxKeyPath, translate } from "@/i18n/I18nIndex"

type UpdatePromptProps = {
  titleTx: TxKeyPath
  messageTx: TxKeyPath
  updateTx: TxKeyPath
  isUpdating?: boolean
  /** Draws the dialog where it stands, for when there is no host for it yet. */
  isInPlace?: boolean
  onUpdate: () => void
  onCancel: () => void
  /** Without it only the buttons answer the dialog. */
  onDismiss?: () => void
}

/** Asks the user to update the app, in whichever way. */
export const UpdatePrompt = (props: UpdatePromptProps) => {
  const { titleTx, messageTx, updateTx, isUpdating, isInPlace, onUpdate, onCancel, onDismiss } = props
  return (
    <Dialog
      aria-label={translate(titleTx)}
      disableModal={isInPlace}
      gap="contentMarginSm"
      onDismiss={onDismiss}
    >
      <Text role="heading" variant="bodyLgBold" textAlign="center" tx={titleTx} />
      <Text textAlign="center" tx={messageTx} />
      <Button tx={updateTx} loading={isUpdating} onPress={onUpdate} />
      <Button variant="tertiary" tx="button.cancel" onPress={onCancel} />
    </Dialog>
  )
}
