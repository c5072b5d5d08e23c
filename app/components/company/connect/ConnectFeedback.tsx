/*
 * Turns the company's connect status into a toaster, whose dismissal resets that status.
 */
import { observer } from "mobx-react-lite"
import type { Company } from "@/models/company/CompanyModel"
import { ConnectionToaster } from "./ConnectionToaster"

/** Tells that the student has connected, whatever started it, or that it failed. */
export const ConnectFeedback = observer(({ company }: { company: Company }) => {
  const { connectStatus: status, isConnected, name, resetConnectStatus } = company
  // A status of "done" alone is not enough: if the company is no longer connected by then, nothing
  // is shown.
  const isDone = status === "done" && isConnected
  if (!isDone && status !== "error") return null

  return (
    <ConnectionToaster
      tx="career.company-profile.connect-dialog.connect-feedback.success"
      companyName={name}
      hasFailed={status === "error"}
      onDismiss={resetConnectStatus}
    />
  )
})
