/*
 * Shows an offer's required memberships through RequirementLayout, with all counts taken from the
 * requirement itself.
 */
import { observer } from "mobx-react-lite"
import type { BoxProps } from "@/components/box/Box"
import type { RequiredMemberships } from "@/models/ticket/RequiredMembershipsModel"
import { RequirementLayout } from "./RequirementLayout"

type MembershipsSectionProps = Omit<BoxProps, "children"> & {
  requiredMemberships: RequiredMemberships
  /**
   * Suppresses only the red of the all-or-any line. An ineligible account gives a red line by
   * default and a normal one with this set, while the warning on the count stays either way.
   */
  hideAlert?: boolean
}

/** The memberships that an offer requires. */
export const MembershipsSection = observer(
  ({ requiredMemberships, hideAlert = false, ...rest }: MembershipsSectionProps) => {
    const { combinationType, membershipTypes, activeMembershipCount } = requiredMemberships
    return (
      <RequirementLayout
        combinationType={combinationType}
        membershipTypes={membershipTypes}
        activeCount={activeMembershipCount}
        hasWarning={requiredMemberships.hasUnconnectedMemberships}
        removeDot
        hasAlert={!requiredMemberships.accountIsEligible && !hideAlert}
        {...rest}
      />
    )
  },
)
