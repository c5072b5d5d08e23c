/*
 * Shows the offers of one department. The key in the route selects what is loaded, the name goes
 * to the header, and the offers, their fetcher and the status are handed on to OwnerOffers, which
 * draws the list within the record context that came with the route.
 */
import { observer } from "mobx-react-lite"
import { Screen } from "@/components/ComponentsIndex"
import { useDepartmentOffers } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { OwnerOffers } from "./OwnerOffers"

type DepartmentOffersScreenProps = { route: { params: AnyParamList["departmentOffers"] } }

export const DepartmentOffersScreen = observer(({ route }: DepartmentOffersScreenProps) => {
  const { departmentKey, departmentName, recordContext } = route.params
  const { departmentOffers, getOffers, status } = useDepartmentOffers(departmentKey)

  return (
    <Screen>
      <RecordContextProvider context={recordContext}>
        <OwnerOffers ownerName={departmentName} offers={departmentOffers} {...{ getOffers, status }} />
      </RecordContextProvider>
    </Screen>
  )
})
