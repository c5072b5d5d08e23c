/*
 * Hands the functions that open the connect and disconnect dialogs down to the controls below a
 * provider.
 */
import { createContext, useContext } from "react"

export type ConnectDialogs = { showConnectDialog: () => void; showDisconnectDialog: () => void }

/** Outside a provider nothing opens. */
export const ConnectDialogContext = createContext<ConnectDialogs>({
  showConnectDialog: () => {},
  showDisconnectDialog: () => {},
})

export const useConnectDialog = () => useContext(ConnectDialogContext)
