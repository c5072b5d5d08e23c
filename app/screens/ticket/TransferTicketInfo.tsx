/*
 * Draws a toast with a link to the store for as long as a flag in the UI store is set. Dismissing
 * it clears the flag, and as the component observes the store, that takes the toast away.
 */
import { observer } from "mobx-react-lite"
import { Toaster } from "@/components/ComponentsIndex"
import { STORE_URL } from "@/config/buildSettings"
import { useLinker } from "@/hooks/HooksIndex"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Tells that this version of the app can't transfer tickets any more. */
export const TransferTicketInfo = observer(() => {
  const { showTransferTicketInfo, setShowTransferTicketInfo } = useStores().uiStore
  const { tabBarCompensation } = useTabBarContext()
  const openStore = useLinker(STORE_URL)
  // Stands below the hooks, which must run in the same order on every render.
  if (!showTransferTicketInfo) return null

  return (
    <Toaster
      tx="ticket.update-app-to-transfer-ticket.short-instruction"
      ctaTx="ticket.update-app-to-transfer-ticket.cta"
      bottomInset={tabBarCompensation}
      onPress={() => void openStore()}
      onDismiss={() => setShowTransferTicketInfo(false)}
    />
  )
})
