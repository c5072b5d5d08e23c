/*
 * Shows a company's offices as a small map followed by cards, the first of them framed when the
 * closest office is known. The map gets all sorted offices, while the cards are limited to the top
 * ones. A link to the full list appears when there are more offices than
 * TOP_COMPANY_LOCATION_COUNT.
 */
import { observer } from "mobx-react-lite"
import { DetailGroup } from "@/components/ComponentsIndex"
import type { CompanyWithProfile } from "@/models/company/CompanyModel"
import { TOP_COMPANY_LOCATION_COUNT } from "@/models/company/CompanyProfileModel"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { ClosestLocationFrame } from "./ClosestLocationFrame"
import { CompanyMiniMap } from "./CompanyMiniMap"
import { CompanyProfileDetailLocationCard } from "@/modules/company/CompanyProfileDetailLocationCard"

/** Where the company can be visited, from the office closest to the student. */
export const CompanyProfileDetailLocations = observer(({ company }: { company: CompanyWithProfile }) => {
  const push = usePush()
  const context = useRecordContext()
  const { closestLocation, sortedLocations, topLocations } = company.profile
  // Top locations can be missing, and the empty list then leaves first undefined. The section is
  // left out in that case, as it is for an empty list.
  const [first, ...others] = topLocations ?? []
  if (!sortedLocations || !first) return null

  const viewAll = () => {
    push("companyLocations", { companyKey: company.key })
    void company.record({ action: "opn", element: "sctn", target: "comp_lctns", context })
  }
  // Made once, as it goes either inside the frame or bare. The frame depends on closestLocation
  // but holds the first top location, so the two must stay the same office: the list has to start
  // with the closest one.
  const firstCard = <CompanyProfileDetailLocationCard company={company} location={first} />

  return (
    <DetailGroup
      titleTx="career.company-profile.section-title.locations"
      RightElement={
        sortedLocations.length > TOP_COMPANY_LOCATION_COUNT && <DetailGroup.ViewAll onPress={viewAll} />
      }
      paddingTop="containerPaddingMd"
      gap="relatedContentMarginLg"
      recordContext={["comp_lctns", "sctn"]}
    >
      <CompanyMiniMap company={company} locations={sortedLocations} recordContext={context} />
      {closestLocation ? <ClosestLocationFrame>{firstCard}</ClosestLocationFrame> : firstCard}
      {others.map((location) => (
        <CompanyProfileDetailLocationCard key={location.key} company={company} location={location} />
      ))}
    </DetailGroup>
  )
})
