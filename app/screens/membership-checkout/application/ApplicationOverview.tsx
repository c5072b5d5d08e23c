/*
 * Stacks the status of an application, the time of its last update, the reviewer's message and the
 * department to contact. The parts come from two branches of the membership type, its application
 * and its department.
 */
import { observer } from "mobx-react-lite"
import { Box, MembershipApplicationStatus, Text } from "@/components/ComponentsIndex"
import type { FullMembershipTypeWithFullApplication } from "@/models/membership/membershipTypeGuards"
import { DetailsSection, MembershipDepartment } from "@/modules/ModulesIndex"
import { ReviewersMessage } from "./ReviewersMessage"

type ApplicationOverviewProps = { membershipType: FullMembershipTypeWithFullApplication }

/** How the application stands, and whom to ask about it. */
export const ApplicationOverview = observer(({ membershipType }: ApplicationOverviewProps) => {
  const { application, department } = membershipType
  // The department's details may be absent, hence the optional chaining further down. The contact
  // section appears once there are details that report having contact data, and the department
  // itself is shown either way. A missing update label becomes an empty text in the same spirit.
  const { details, recordData } = department

  return (
    <Box paddingHorizontal="screenPadding" gap="contentMarginMd">
      <Box alignItems="flex-start" gap="relatedContentMargin">
        <MembershipApplicationStatus membershipApplication={application} />
        <Text text={application.lastUpdatedAtLabel ?? ""} variant="bodySm" color="textSecondary" />
      </Box>
      <ReviewersMessage statusUpdate={application.details.latestStatusUpdate} />
      <MembershipDepartment department={department} />
      {details?.contactDetails?.hasContactDetails && (
        <DetailsSection contactDetails={details.contactDetails} recordData={recordData} hideTitle />
      )}
    </Box>
  )
})
