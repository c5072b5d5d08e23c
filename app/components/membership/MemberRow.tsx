/*
 * Lays out the member's part of a card: name and, if there is one, membership number on the left,
 * `MembersStatus` on the right. The left column takes the width that the status leaves, and cuts
 * long texts to one line. Sizes come from `dimensions`, so that the row fits cards of different
 * widths.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import type { MembershipCardDimensions } from "./getMembershipCardDimensions"
import { MembersStatus } from "./MembersStatus"

type MemberRowProps = {
  memberDetails: NonNullable<MembershipType["memberDetails"]>
  dimensions: MembershipCardDimensions
}

export const MemberRow = observer(({ memberDetails, dimensions }: MemberRowProps) => {
  const { fontSizeMd, lineHeightMd, membershipDetailsHeight, membershipDetailsMarginBottom } = dimensions
  // `as const` keeps the literal types, without which `variant` and `color` would be plain
  // strings.
  const text = {
    variant: "bodyMd",
    color: "membershipCardText",
    fontSize: fontSizeMd,
    lineHeight: lineHeightMd,
    numberOfLines: 1,
  } as const

  return (
    <Box
      flexDirection="row"
      justifyContent="space-between"
      minHeight={membershipDetailsHeight}
      style={{ marginBottom: membershipDetailsMarginBottom }}
    >
      <Box flex={1} marginRight="relatedContentMargin">
        <Text text={memberDetails.fullName} {...text} />
        {memberDetails.membershipNumber && <Text text={memberDetails.membershipNumber} {...text} />}
      </Box>
      <MembersStatus {...{ memberDetails, dimensions }} />
    </Box>
  )
})
