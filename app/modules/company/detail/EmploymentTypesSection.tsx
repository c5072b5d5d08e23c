/*
 * Shows the kinds of employment in a company's profile as a wrapping row of badges under a
 * heading.
 */
import { observer } from "mobx-react-lite"
import { Box, DetailGroup, EmploymentTypeBadge } from "@/components/ComponentsIndex"
import type { CompanyProfile } from "@/models/company/CompanyProfileModel"

/**
 * Each type serves as its own key, so the list must not hold the same one twice. An empty list
 * isn't treated apart: the group is still rendered, without badges.
 */
export const EmploymentTypesSection = observer(({ profile }: { profile: CompanyProfile }) => (
  <DetailGroup
    titleTx="career.company-profile.section-title.type-of-positions"
    paddingTop="containerPaddingSm"
  >
    <Box flexDirection="row" flexWrap="wrap" gap="relatedContentMargin">
      {profile.employmentTypes.map((employmentType) => (
        <EmploymentTypeBadge key={employmentType} employmentType={employmentType} />
      ))}
    </Box>
  </DetailGroup>
))
