/*
 * Unpacks the requirements of a membership type for RequirementLayout. The prop type admits only
 * types that have them, which is why the details are read without a check.
 */
import { observer } from "mobx-react-lite"
import type { BoxProps } from "@/components/box/Box"
import type { MembershipTypeWithRequiredMemberships } from "@/models/membership/membershipTypeGuards"
import { RequirementLayout } from "./RequirementLayout"

type RequiredMembershipsSectionProps = Omit<BoxProps, "children"> & {
  membershipType: MembershipTypeWithRequiredMemberships
  /**
   * Red has to be asked for here. If memberships are lacking, the count shows a warning in any
   * case, and the all-or-any line turns red only with this set.
   */
  showAlert?: boolean
}

/** The memberships that a membership type requires. */
export const RequiredMembershipsSection = observer(
  ({ membershipType, showAlert = false, ...rest }: RequiredMembershipsSectionProps) => {
    const { combinationType, membershipTypeList } = membershipType.details._requiredMembershipTypes
    const { activeRequiredMembershipCount, requiresAdditionalMemberships } = membershipType
    return (
      <RequirementLayout
        combinationType={combinationType}
        membershipTypes={membershipTypeList}
        activeCount={activeRequiredMembershipCount}
        hasWarning={requiresAdditionalMemberships}
        hasAlert={requiresAdditionalMemberships && showAlert}
        {...rest}
      />
    )
  },
)
