/*
 * Connects the user's owned memberships to MembershipList, where the one fetch function also
 * serves as the pull refresh. The given props are spread last, so a caller can replace the data,
 * the status or the recording.
 */
import { observer } from "mobx-react-lite"
import { useOwnedMemberships } from "@/hooks/HooksIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { MembershipList, type MembershipListProps } from "./MembershipList"

/** The memberships that the user holds or held. */
export const UserMembershipList = observer((props: Partial<MembershipListProps>) => {
  const { ownedMemberships, getOwnedMemberships, getOwnedMembershipsStatus } = useOwnedMemberships()
  return (
    <MembershipList
      membershipTypes={ownedMemberships}
      status={getOwnedMembershipsStatus}
      getMemberships={() => getOwnedMemberships()}
      onRefresh={() => logger.recordUserAction("pull_to_refresh_owned_memberships")}
      {...props}
    />
  )
})
