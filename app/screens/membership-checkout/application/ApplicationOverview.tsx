import { observer } from "mobx-react-lite"
import { Avatar, Box, MembershipApplicationStatus, Pressable, Text } from "@/components/ComponentsIndex"
import type { FullMembershipTypeWithFullApplication } from "@/models/membership/membershipTypeGuards"
import { DetailsSection } from "@/modules/ModulesIndex"
import { SMALL_LOGO_DIAMETER } from "@/theme/ThemeIndex"
import { usePush } from "@/utils/navigation/usePush"
import { ReviewersMessage } from "./ReviewersMessage"

type ApplicationOverviewProps = { membershipType: FullMembershipTypeWithFullApplication }

/** How the application stands, and whom to ask about it. */
export const ApplicationOverview = observer(({ membershipType }: ApplicationOverviewProps) => {
  const push = usePush()
  const { application, department } = membershipType
  const { key, name, logo, avatarFallback, details, recordData } = department

  return (
    <Box paddingHorizontal="screenPadding" gap="contentMarginMd">
      <Box alignItems="flex-start" gap="relatedContentMargin">
        <MembershipApplicationStatus membershipApplication={application} />
        <Text text={application.lastUpdatedAtLabel ?? ""} variant="bodySm" color="textSecondary" />
      </Box>
      <ReviewersMessage statusUpdate={application.details.latestStatusUpdate} />
      <Pressable
        flexDirection="row"
        alignItems="center"
        gap="relatedContentMargin"
        hitSlop={6}
        onPress={() => push("departmentDetail", { departmentKey: key })}
      >
        <Avatar source={logo?.get("md")} fallback={avatarFallback} size={SMALL_LOGO_DIAMETER} />
        <Text text={name} variant="bodyMdBold" flex={1} />
      </Pressable>
      {details?.contactDetails?.hasContactDetails && (
        <DetailsSection contactDetails={details.contactDetails} recordData={recordData} hideTitle />
      )}
    </Box>
  )
})
