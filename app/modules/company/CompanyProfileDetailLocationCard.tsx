/*
 * Puts a company's office into the general location card and records on the company when the
 * redirect to it has succeeded.
 */
import { observer } from "mobx-react-lite"
import { LocationCard } from "@/components/ComponentsIndex"
import type { LocationCardProps } from "@/components/map/LocationCard"
import type { Company } from "@/models/company/CompanyModel"
import type { OfficeLocation } from "@/models/company/OfficeLocationModel"
import { useRecordContext } from "@/utils/records/useRecordContext"

type CompanyLocationCardProps = Omit<LocationCardProps, "location"> & {
  company: Company
  location: OfficeLocation
}

/** An office, which opens in a maps app. */
export const CompanyProfileDetailLocationCard = observer(
  ({ company, location, ...rest }: CompanyLocationCardProps) => {
    const context = useRecordContext()
    // Runs only after a successful redirect, and nothing waits for its result.
    const record = () =>
      void company.record({
        action: "opn",
        element: "crd",
        target: "comp_lctn",
        entities: { officeLocationKey: location.key },
        metadata: location.loggerMeta,
        context,
      })
    // The caller's props come last, so an onRedirectSuccess among them would take the place of the
    // recording.
    return <LocationCard location={location} onRedirectSuccess={record} {...rest} />
  },
)
