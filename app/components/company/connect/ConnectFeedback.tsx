import { observer } from "mobx-react-lite"
import type { Company } from "@/models/company/CompanyModel"
import { ConnectionToaster } from "./ConnectionToaster"

/** Tells that the student has connected, whatever started it. */
export const ConnectFeedback = observer(({ company }: { company: Company }) =>
  company.isConnected && company.connectStatus === "done" ? (
    <ConnectionToaster
      tx="career.company-profile.connect-dialog.connect-feedback.success"
      companyName={company.name}
      onDismiss={company.resetConnectStatus}
    />
  ) : null,
)
