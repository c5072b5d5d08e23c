import { observer } from "mobx-react-lite"
import type { Company } from "@/models/company/CompanyModel"
import { ConnectionToaster } from "./ConnectionToaster"

/** Tells that the student has disconnected, whatever started it. */
export const DisconnectFeedback = observer(({ company }: { company: Company }) =>
  !company.isConnected && company.disconnectStatus === "done" ? (
    <ConnectionToaster
      tx="career.company-profile.disconnect-dialog.disconnect-feedback.success"
      companyName={company.name}
      onDismiss={company.resetDisconnectStatus}
    />
  ) : null,
)
