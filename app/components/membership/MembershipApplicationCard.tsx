/*
 * Shows a small card without texts beside the name of the membership and its department, with the
 * application's status below. The whole item is one pressable, and the card and the status inside
 * it let touches through. The sizes are worked out once, when the module loads, so the exported
 * height is a constant that can be used without rendering an item.
 */
import { observer } from "mobx-react-lite"
import { Avatar } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { STATUS_HEIGHT } from "@/components/status/Status"
import { Text } from "@/components/text/Text"
import type { MembershipTypeWithApplication } from "@/models/membership/membershipTypeGuards"
import { SMALL_LOGO_DIAMETER, spacing, WINDOW_WIDTH } from "@/theme/ThemeIndex"
import { getMembershipCardDimensions } from "./getMembershipCardDimensions"
import { MembershipApplicationStatus } from "./MembershipApplicationStatus"
import { MembershipCard } from "./MembershipCard"

/**
 * Shared by the height below and the card itself, which must agree.
 */
const membershipCardDimensions = getMembershipCardDimensions(WINDOW_WIDTH, 0.38)

/**
 * Adds up the item from top to bottom: padding, card, the margin under it, status, padding. A new
 * part or a changed padding in the item must be counted here too. It serves as a minimum, so an
 * item without an application is just as high.
 */
export const MEMBERSHIP_APPLICATION_CARD_HEIGHT =
  membershipCardDimensions.height + 2 * spacing.listItemPadding + spacing.relatedContentMargin + STATUS_HEIGHT

type MembershipApplicationCardProps = Omit<PressableProps, "children"> & {
  membershipType: MembershipTypeWithApplication
}

/** An application or an invitation in a list. */
export const MembershipApplicationCard = observer(
  ({ membershipType, ...rest }: MembershipApplicationCardProps) => {
    // Read inside the observer, so that a change to the application renders the item again.
    const { name, application, slimDepartment } = membershipType
    return (
      <Pressable
        minHeight={MEMBERSHIP_APPLICATION_CARD_HEIGHT}
        paddingHorizontal="screenPadding"
        paddingBottom="listItemPadding"
        {...rest}
      >
        <Box flexDirection="row" paddingTop="listItemPadding" paddingBottom="relatedContentMargin">
          <MembershipCard
            membershipType={membershipType}
            variant="barebones"
            dimensions={membershipCardDimensions}
            marginRight="relatedContentMargin"
            pointerEvents="none"
          />
          <Box flex={1}>
            <Text text={name} variant="bodySmBold" numberOfLines={2} />
            <Box flexDirection="row" alignItems="center" gap="relatedContentMargin">
              <Avatar
                source={slimDepartment.logo?.get("md")}
                fallback={slimDepartment.avatarFallback}
                recyclingKey={slimDepartment.key}
                size={SMALL_LOGO_DIAMETER}
              />
              <Text
                flex={1}
                text={slimDepartment.name}
                variant="bodySm"
                color="textSecondary"
                numberOfLines={1}
              />
            </Box>
          </Box>
        </Box>
        {application && (
          <MembershipApplicationStatus
            membershipApplication={application}
            alignSelf="flex-start"
            pointerEvents="none"
          />
        )}
      </Pressable>
    )
  },
)
