import { STORE_URL } from "@/config/buildSettings"
import { useLinker } from "@/hooks/HooksIndex"
import type { TxKeyPath } from "@/i18n/I18nIndex"

import { UpdatePrompt } from "./UpdatePrompt"

type StoreUpdateDialogProps = {
  titleTx: TxKeyPath
  messageTx: TxKeyPath
  updateTx: TxKeyPath
  onDismiss: () => void
}

/** Sends the user to the app's store page for a version that can do what was asked. */
export const StoreUpdateDialog = (props: StoreUpdateDialogProps) => (
  <UpdatePrompt {...props} onUpdate={useLinker(STORE_URL)} onCancel={props.onDismiss} />
)
