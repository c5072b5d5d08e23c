/*
 * Shows the membership's card, centred and without its application status, and opens the
 * membership's own detail screen on a press. The caller's props are spread last, so they override
 * these defaults, the press handler included.
 */
import { observer } from "mobx-react-lite"
import { MembershipCard } from "@/components/ComponentsIndex"
import type { MembershipCardProps } from "@/components/membership/MembershipCard"
import { usePush } from "@/utils/navigation/usePush"

export const ApplicationDetailMembershipCard = observer(
  ({ membershipType, ...rest }: MembershipCardProps) => {
    const push = usePush()
    return (
      <MembershipCard
        membershipType={membershipType}
        hideApplicationStatus
        alignSelf="center"
        onPress={() => push("membershipDetail", { membershipTypeKey: membershipType.key })}
        {...rest}
      />
    )
  },
)
