/*
 * Shows the names of the profile's subject areas as folded badges, and records on the company when
 * a student unfolds them. It takes a FullCompany, so callers check the record before they draw it.
 */
import { observer } from "mobx-react-lite"
import type { FullCompany } from "@/models/company/CompanyModel"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { FoldedBadges } from "./FoldedBadges"

/** What those have studied whom the company looks for. */
export const CompanySubjectAreas = observer(({ company }: { company: FullCompany }) => {
  // Read during render because hooks can't be called in the onViewAll callback, which closes over
  // the value.
  const context = useRecordContext()
  return (
    <FoldedBadges
      titleTx="career.company-profile.section-title.academic-fields"
      variant="primary"
      labels={company.profile.subjectAreaList.map(({ name }) => name)}
      onViewAll={() => void company.record({ action: "tgln", element: "sctn", target: "comp_sbjc", context })}
    />
  )
})
