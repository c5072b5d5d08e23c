/*
 * Shows the store update dialog for as long as the UI store holds texts for it. Dismissing calls
 * the store's showUpdateDialog without arguments, and the observer follows whatever the store then
 * holds.
 */
import { observer } from "mobx-react-lite"

import type { TxKeyPath } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

import { StoreUpdateDialog } from "./StoreUpdateDialog"

export const UpdateDialog = observer(() => {
  const { uiStore } = useStores()
  if (!uiStore.updateDialog) return null

  const { titleTx, informationTx } = uiStore.updateDialog
  return (
    <StoreUpdateDialog
      titleTx={titleTx as TxKeyPath}
      messageTx={informationTx as TxKeyPath}
      updateTx="ticket-cart.kivo-membership-update-prompt.cta"
      onDismiss={() => uiStore.showUpdateDialog()}
    />
  )
})
