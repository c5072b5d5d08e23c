/*
 * Lists one company's offers under the name and the record context that come with the route.
 */
import { observer } from "mobx-react-lite"
import { Screen } from "@/components/ComponentsIndex"
import { useCompany, useCompanyOffers } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { useScreenRecord } from "@/utils/records/useScreenRecord"
import { OwnerOffers } from "./OwnerOffers"

type CompanyOffersScreenProps = { route: { params: AnyParamList["companyOffers"] } }

export const CompanyOffersScreen = observer(({ route }: CompanyOffersScreenProps) => {
  // The name travels in the route, so it can be shown before the company has loaded.
  const { companyKey, companyName, recordContext } = route.params
  const { company } = useCompany(companyKey)
  const { companyOffers, getOffers, status } = useCompanyOffers(companyKey)
  // The company is fetched just for this record, and its data is undefined until it arrives. The
  // call is made above RecordContextProvider, so the context from the route reaches the offers but
  // not this hook.
  useScreenRecord("comp_offrs_scrn", company?.viewRecordData, [company])

  return (
    <Screen>
      <RecordContextProvider context={recordContext}>
        <OwnerOffers ownerName={companyName} offers={companyOffers} {...{ getOffers, status }} />
      </RecordContextProvider>
    </Screen>
  )
})
