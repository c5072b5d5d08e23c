/*
 * Fills the shared connection dialog for a company: one button keeps the connection, the other
 * ends it, and each way out closes the dialog. Leaving without disconnecting is recorded as a
 * close, while disconnecting passes its element and context to the company's own method.
 */
import { observer } from "mobx-react-lite"
import { Button } from "@/components/button/Button"
import type { Company } from "@/models/company/CompanyModel"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useViewRecord } from "@/utils/records/useViewRecord"
import { DISCONNECT_DIALOG_RECORD_CTX } from "./connectDialogContexts"
import { ConnectionDialog } from "./ConnectionDialog"

type Props = { company: Company; onDismiss: () => void }

/** Asks before a company loses the student's profile. */
export const DisconnectDialog = observer(({ company, onDismiss }: Props) => {
  const context = useRecordContext(DISCONNECT_DIALOG_RECORD_CTX)
  useViewRecord({ element: "dilg", ...company.viewRecordData })

  // Returns a handler, so that one function serves both ways of staying connected: "dilg" for the
  // dialog's own dismissal, "btn" for the button.
  const closeWith = (element: string) => () => {
    onDismiss()
    void company.record({ action: "cls", element, context })
  }
  const disconnect = () => {
    // The call is not awaited, so the dialog closes before the outcome is known.
    void company.disconnect({ element: "btn", context })
    onDismiss()
  }

  return (
    <ConnectionDialog question="disconnect" companyName={company.name} onDismiss={closeWith("dilg")}>
      <Button
        tx="career.company-profile.disconnect-dialog.stay-connected:button-text"
        onPress={closeWith("btn")}
      />
      <Button variant="destructive" tx="button.disconnect" onPress={disconnect} />
    </ConnectionDialog>
  )
})
