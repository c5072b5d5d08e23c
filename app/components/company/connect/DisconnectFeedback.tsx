/*
 * Reads the company's disconnect status, shows a toaster for its outcome and resets the status
 * when that is dismissed.
 */
import { observer } from "mobx-react-lite"
import type { Company } from "@/models/company/CompanyModel"
import { ConnectionToaster } from "./ConnectionToaster"

/** Tells that the student has disconnected, whatever started it, or that it failed. */
export const DisconnectFeedback = observer(({ company }: { company: Company }) => {
  const { disconnectStatus: status, isConnected, name, resetDisconnectStatus } = company
  // Success also needs the company to be still unconnected: with "done" but isConnected true,
  // nothing is shown.
  const isDone = status === "done" && !isConnected
  if (!isDone && status !== "error") return null

  return (
    <ConnectionToaster
      tx="career.company-profile.disconnect-dialog.disconnect-feedback.success"
      companyName={name}
      hasFailed={status === "error"}
      onDismiss={resetDisconnectStatus}
    />
  )
})
