/*
 * Lists the locations in a company's profile, one card for each. The company is looked up by the
 * key in the route, and until it and its profile are there the list gets an empty array, so that
 * the empty state speaks for loading, failure and a company without locations, guided by the
 * status. Its refresher asks for the company again.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, List, Screen } from "@/components/ComponentsIndex"
import { useCompany } from "@/hooks/data/DataHooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import { CompanyProfileDetailLocationCard } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"

/**
 * A minimum, not a fixed height: a card with more text may grow past it.
 */
const CARD_HEIGHT = 61

type CompanyLocationsScreenProps = { route: { params: AnyParamList["companyLocations"] } }

export const CompanyLocationsScreen = observer(({ route }: CompanyLocationsScreenProps) => {
  const { company, getCompany, getCompanyStatus } = useCompany(route.params.companyKey)
  return (
    <Screen>
      <DetailHeader headerTx="career.company-profile.map-screen-header-text" />
      <RecordContextProvider context={["comp_lctns", "lst", "scrn"]}>
        <List
          data={company?.profile?.locationList ?? []}
          renderItem={({ item }) =>
            company ? (
              <CompanyProfileDetailLocationCard
                company={company}
                location={item}
                minHeight={CARD_HEIGHT}
                paddingHorizontal="screenPadding"
              />
            ) : null
          }
          status={getCompanyStatus}
          emptyState={{ icon: "map-pin", tx: "empty-state.generic", refresher: () => void getCompany() }}
          removeSeparator
          {...useDetailScreenListLayout()}
        />
      </RecordContextProvider>
    </Screen>
  )
})
