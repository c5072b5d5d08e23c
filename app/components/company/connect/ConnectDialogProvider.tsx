import { type PropsWithChildren, useMemo, useState } from "react"
import type { Company } from "@/models/company/CompanyModel"
import { ConnectDialog } from "./ConnectDialog"
import { ConnectDialogContext } from "./ConnectDialogContext"
import { ConnectFeedback } from "./ConnectFeedback"
import { DisconnectDialog } from "./DisconnectDialog"
import { DisconnectFeedback } from "./DisconnectFeedback"

type Props = PropsWithChildren<{
  company: Company
  /** Another provider for the company lies above this one, and answers instead. */
  isCovered?: boolean
}>

/** Lets the controls within it ask whether to connect with a company, and answers once that is done. */
export const ConnectDialogProvider = ({ company, isCovered = false, children }: Props) => {
  const [dialog, setDialog] = useState<"connect" | "disconnect">()
  const [dialogCompany, setDialogCompany] = useState(company)
  // A list's row that is reused for another company must not ask about that one.
  if (dialogCompany !== company) {
    setDialogCompany(company)
    setDialog(undefined)
  }

  const dialogs = useMemo(
    () => ({
      showConnectDialog: () => setDialog("connect"),
      showDisconnectDialog: () => setDialog("disconnect"),
    }),
    [],
  )
  const close = () => setDialog(undefined)

  return (
    <ConnectDialogContext.Provider value={dialogs}>
      {children}
      {dialog === "connect" && <ConnectDialog company={company} onDismiss={close} />}
      {dialog === "disconnect" && <DisconnectDialog company={company} onDismiss={close} />}
      {!isCovered && (
        <>
          <ConnectFeedback company={company} />
          <DisconnectFeedback company={company} />
        </>
      )}
    </ConnectDialogContext.Provider>
  )
}
