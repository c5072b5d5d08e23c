/*
 * Shows a company's tags as folded badges, and records how many there are when a student unfolds
 * them.
 */
import { observer } from "mobx-react-lite"
import type { Company } from "@/models/company/CompanyModel"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { FoldedBadges } from "./FoldedBadges"

export const TagsSection = observer(({ company }: { company: Company }) => {
  const context = useRecordContext()
  // Details may not be there yet, and then the section is left out. An empty list still passes the
  // check below.
  const tags = company.details?.tags
  if (!tags) return null
  const record = {
    action: "tgln",
    element: "sctn",
    target: "comp_tgs",
    metadata: { company_tag_count: tags.length },
    context,
  }
  return (
    <FoldedBadges
      titleTx="career.company-profile.section-title.tags"
      variant="tertiary"
      labels={tags}
      onViewAll={() => void company.record(record)}
    />
  )
})
