import { Button, Dialog, Text } from "@/components/ComponentsIndex"
import { STORE_URL } from "@/config/buildSettings"
import { useLinker } from "@/hooks/HooksIndex"
import type { TxKeyPath } from "@/i18n/I18nIndex"

type StoreUpdateDialogProps = {
  titleTx: TxKeyPath
  messageTx: TxKeyPath
  updateTx: TxKeyPath
  onDismiss: () => void
}

/** Sends the user to the app's store page for a version that can do what was asked. */
export const StoreUpdateDialog = ({ titleTx, messageTx, updateTx, onDismiss }: StoreUpdateDialogProps) => {
  const openStore = useLinker(STORE_URL)

  return (
    <Dialog gap="contentMarginSm" onDismiss={onDismiss}>
      <Text variant="bodyLgBold" textAlign="center" tx={titleTx} />
      <Text textAlign="center" tx={messageTx} />
      <Button tx={updateTx} onPress={openStore} />
      <Button variant="tertiary" tx="button.cancel" onPress={onDismiss} />
    </Dialog>
  )
}
