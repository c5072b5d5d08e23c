/*
 * Shows a company's top perks as badges in a wrapping row, and a link to all of them when there
 * are more.
 */
import { observer } from "mobx-react-lite"
import { Box, DetailGroup } from "@/components/ComponentsIndex"
import type { CompanyWithProfile } from "@/models/company/CompanyModel"
import { TOP_PERK_COUNT } from "@/models/company/CompanyProfileModel"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { CompanyPerkBadge } from "./CompanyPerkBadge"

export const CompanyPerks = observer(({ company }: { company: CompanyWithProfile }) => {
  const push = usePush()
  const context = useRecordContext()
  const { perkCount, topPerks } = company.profile

  // Opens the same route as a badge does, but without a perkName. The context it records was read
  // above the group, so it doesn't include the group's own recordContext.
  const viewAll = () => {
    push("perks", { companyKey: company.key })
    void company.record({ action: "opn", element: "sctn", target: "comp_prks", context })
  }
  // With exactly TOP_PERK_COUNT perks there is no link, as it would lead to nothing further.
  return (
    <DetailGroup
      titleTx="career.company-profile.section-title.perks"
      RightElement={perkCount > TOP_PERK_COUNT && <DetailGroup.ViewAll onPress={viewAll} />}
      paddingTop="containerPaddingMd"
      recordContext={["comp_prks", "sctn"]}
    >
      <Box flexDirection="row" flexWrap="wrap" gap="relatedContentMargin">
        {topPerks.map((description) => (
          <CompanyPerkBadge key={description.key} company={company} description={description} />
        ))}
      </Box>
    </DetailGroup>
  )
})
