import type { Company } from "@/models/company/CompanyModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useConnectDialog } from "./ConnectDialogContext"

/** Gives what a press on a control does that connects and disconnects. Only connecting may go without a question. */
export const useConnectPress = (company: Company, element: string) => {
  const { accountService } = useStores()
  const { showConnectDialog, showDisconnectDialog } = useConnectDialog()
  const context = useRecordContext()

  return () => {
    if (company.isConnected) {
      showDisconnectDialog()
      void company.record({ action: "tglf_c", element, context })
    } else if (accountService.account?.enableAutoConfirmConnectCompany) {
      void company.connect({ element, context })
    } else {
      showConnectDialog()
      void company.record({ action: "tgln_c", element, context })
    }
  }
}
