/*
 * Hands an activity's memberships and their counts to RequirementLayout, which draws nothing for
 * an empty list. Without a combinationType, no line says whether all or any of them are needed.
 * Observing the activity keeps the counts current.
 */
import { observer } from "mobx-react-lite"
import type { BoxProps } from "@/components/box/Box"
import type { Activity } from "@/models/ModelsIndex"
import { RequirementLayout } from "./RequirementLayout"

type ActivityMembershipsSectionProps = Omit<BoxProps, "children"> & { activity: Activity }

/** The memberships that an activity's tickets require or reward. */
export const ActivityMembershipsSection = observer(
  ({ activity, ...rest }: ActivityMembershipsSectionProps) => (
    <RequirementLayout
      membershipTypes={activity.associatedMemberships}
      activeCount={activity.connectedMembershipCount}
      hasWarning={activity.hasUnconnectedMemberships}
      removeDot
      {...rest}
    />
  ),
)
