import { useStores } from "@/models/root-store/RootStoreIndex"
import { useLostConnection } from "@/utils/useLostConnection"

import { useData } from "./useData"
import { useMembershipType } from "./useMembershipType"

/** Claims an invitation for the user, and loads the membership type that it is for. */
export const useMembershipInvite = (membershipApplicationKey: string) => {
  const { claimMembershipType, claimedMembership: latestClaim } = useStores().membershipStore
  const { getData: claimInvite, status: claimMembershipTypeStatus } = useData({
    fetcher: claimMembershipType,
    dataKeys: membershipApplicationKey,
    // A claim that waits for the connection isn't under way.
    disableFetching: useLostConnection(),
  })

  // The store holds one outcome, maybe that of another invitation.
  const isOwnClaim = latestClaim?.membershipApplicationKey === membershipApplicationKey
  const claimedMembership = isOwnClaim ? latestClaim : undefined
  const membershipTypeKey = claimedMembership?.membershipTypeKey ?? ""
  const { membershipType, getMembershipType, getMembershipTypeStatus } = useMembershipType(
    membershipTypeKey,
    {
      disableFetching: !membershipTypeKey,
    },
  )
  return {
    claimedMembership,
    claimInvite,
    claimMembershipTypeStatus,
    membershipType,
    getMembershipType,
    getMembershipTypeStatus,
  }
}
