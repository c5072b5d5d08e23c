import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { CompanyOfferSelect } from "./CompanyOfferSelect"
import { DepartmentOfferSelect } from "./DepartmentOfferSelect"

type OfferSelectScreenProps = { route: { params: AnyParamList["offerSelect"] } }

/** Lets a student who has scanned an owner's code say which of its offers it is about. */
export const OfferSelectScreen = ({ route }: OfferSelectScreenProps) => {
  const { ownerKey, ownerType } = route.params
  return (
    <RecordContextProvider context="offr_slct">
      {ownerType === "company" ? (
        <CompanyOfferSelect companyKey={ownerKey} />
      ) : (
        <DepartmentOfferSelect departmentKey={ownerKey} />
      )}
    </RecordContextProvider>
  )
}
