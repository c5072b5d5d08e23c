/*
 * Lists the companies whose keys come with the route, and opens a company's profile when its card
 * is pressed. The keys go to useCompanies, whose companies, status and retry feed the list. A
 * touch anywhere in the screen's content also hides the connect tooltip, without being taken from
 * the list or the header.
 */
import { observer } from "mobx-react-lite"
import { Box, DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useCompanies } from "@/hooks/data/DataHooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import type { Company } from "@/models/company/CompanyModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { CompanyList } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { usePush } from "@/utils/navigation/usePush"
import { buildContext } from "@/utils/records/buildContext"

const CONTEXT = buildContext("comp", "lst", "scrn")

export const CompaniesScreen = observer(({ route }: { route: { params: AnyParamList["companies"] } }) => {
  const { hideConnectTooltip } = useStores().companyStore
  const { companies, status, retry } = useCompanies(route.params.companyKeys, CONTEXT)
  const push = usePush()

  // The profile is pushed first and the press recorded without waiting, so navigation doesn't
  // depend on the recording.
  const open = (company: Company) => {
    push("companyProfile", { companyKey: company.key })
    void company.record({ element: "crd", action: "opn", context: CONTEXT })
  }
  const hideOnTouch = () => {
    // Runs in the capture phase, before any child is asked. Returning false declines the touch, so
    // cards and scrolling still get it; true would leave them dead.
    hideConnectTooltip()
    return false
  }
  return (
    <Screen>
      <Box flex={1} onStartShouldSetResponderCapture={hideOnTouch}>
        <DetailHeader headerTx="career.companies-screen.header-text" />
        <CompanyList
          companies={companies}
          status={status}
          getCompanies={retry}
          onCompanyPress={open}
          {...useDetailScreenListLayout()}
        />
      </Box>
    </Screen>
  )
})
