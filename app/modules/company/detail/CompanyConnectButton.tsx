/*
 * Shows whether a company is connected and leaves the press to the shared handler; being an
 * observer, it follows changes of the connection.
 */
import { observer } from "mobx-react-lite"
import { ConnectButton, useConnectPress } from "@/components/ComponentsIndex"
import type { Company } from "@/models/company/CompanyModel"

export const CompanyConnectButton = observer(({ company }: { company: Company }) => (
  <ConnectButton connected={company.isConnected} onPress={useConnectPress(company, "btn_cnct")} />
))
