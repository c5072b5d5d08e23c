/*
 * Shows a company's offices on a small map, and records on the company when that map is opened,
 * along with the metadata the map hands over.
 */
import { observer } from "mobx-react-lite"
import type { Company } from "@/models/company/CompanyModel"
import type { OfficeLocation } from "@/models/company/OfficeLocationModel"
import { LocationsMiniMap } from "@/modules/location-map/LocationsMiniMap"
import { CompanyKey } from "@/theme/wellKnownKeys"
import type { RecordContextValue } from "@/utils/logger/LoggerIndex"

type CompanyMiniMapProps = {
  company: Company
  locations: readonly OfficeLocation[]
  /**
   * Handed in rather than read with the hook here, so that the parent decides in which context an
   * opened map is recorded.
   */
  recordContext: RecordContextValue
}

export const CompanyMiniMap = observer(({ company, locations, recordContext }: CompanyMiniMapProps) => (
  <LocationsMiniMap
    locations={locations}
    showQVHunt={company.key === CompanyKey.Quovista}
    onOpen={(metadata) =>
      void company.record({
        ...{ action: "opn", element: "map", target: "comp_lctns", context: recordContext },
        metadata,
      })
    }
  />
))
