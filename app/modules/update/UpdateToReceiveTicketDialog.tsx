/*
 * Shows the store update dialog with fixed ticket texts while a flag in the UI store is set.
 * Dismissing sets the flag to false, which makes the observer render nothing again.
 */
import { observer } from "mobx-react-lite"

import { useStores } from "@/models/root-store/RootStoreIndex"

import { StoreUpdateDialog } from "./StoreUpdateDialog"

export const UpdateToReceiveTicketDialog = observer(() => {
  const { uiStore } = useStores()
  if (!uiStore.showUpdateToReceiveTicketDialog) return null

  return (
    <StoreUpdateDialog
      titleTx="ticket.update-app-to-receive-ticket.title"
      messageTx="ticket.update-app-to-receive-ticket.short-instruction"
      updateTx="ticket.update-app-to-receive-ticket.cta"
      onDismiss={() => uiStore.setProp("showUpdateToReceiveTicketDialog", false)}
    />
  )
})
