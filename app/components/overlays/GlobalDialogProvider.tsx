import { type PropsWithChildren, useState } from "react"
import type { DialogConfiguration } from "@/components/dialog/DialogConfiguration"
import { GlobalDialogContext } from "@/components/dialog/GlobalDialogContext"
import { GlobalDialog } from "./GlobalDialog"

/** Holds the one dialog that every screen can open. */
export const GlobalDialogProvider = ({ children }: PropsWithChildren) => {
  const [configuration, setConfiguration] = useState<DialogConfiguration>()

  // A button may open the next dialog: only the one that it belongs to closes.
  const close = () => setConfiguration((held) => (held === configuration ? undefined : held))

  return (
    <GlobalDialogContext.Provider value={setConfiguration}>
      {children}
      {configuration && <GlobalDialog configuration={configuration} onClose={close} />}
    </GlobalDialogContext.Provider>
  )
}
