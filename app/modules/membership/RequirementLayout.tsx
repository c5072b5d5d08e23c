import { observer } from "mobx-react-lite"
import { Box, Status, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { MembershipCarousel } from "./MembershipCarousel"

type RequirementLayoutProps = Omit<BoxProps, "children"> & {
  /** Left out where some of them are required and others only make things cheaper. */
  combinationType?: "all" | "any"
  membershipTypes: readonly MembershipType[]
  activeCount: number
  /** Marks the count of active memberships as too low. */
  hasWarning: boolean
  removeDot?: boolean
  /** Shows in red what is required. */
  hasAlert?: boolean
}

/** The memberships that something requires, and how many of them the student holds. */
export const RequirementLayout = observer(
  ({
    combinationType,
    membershipTypes,
    activeCount,
    hasWarning,
    removeDot,
    hasAlert = false,
    ...rest
  }: RequirementLayoutProps) => {
    const count = membershipTypes.length
    if (count === 0) return null

    return (
      <Box gap="relatedContentMargin" {...rest}>
        <Text
          role="heading"
          tx="membership-detail.required-memberships-section.title"
          txOptions={{ count }}
          variant="bodyMdBold"
          numberOfLines={1}
          marginHorizontal="screenPadding"
        />
        <Box
          flexDirection="row"
          alignItems="center"
          gap="relatedContentMargin"
          marginHorizontal="screenPadding"
        >
          <Status
            tx="add-membership-cta.connected-membership-quotient"
            txOptions={{ connectedMembershipCount: activeCount, totalMembershipCount: count }}
            variant={hasWarning ? "warning" : "success"}
            removeDot={removeDot}
          />
          {combinationType && count > 1 && (
            <Text
              flex={1}
              tx={`membership-detail.required-memberships-section.info-text.requires-${combinationType}`}
              variant="bodySm"
              color={hasAlert ? "textAlert" : "textPrimary"}
            />
          )}
        </Box>
        <MembershipCarousel membershipTypes={membershipTypes} />
      </Box>
    )
  },
)
