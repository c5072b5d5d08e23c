import { useStores } from "@/models/root-store/RootStoreIndex"

import { type LoadingOptions, useData } from "./useData"
import { useMembershipType } from "./useMembershipType"

/** Claims an invitation for the user, and loads the membership type that it is for. */
export const useMembershipInvite = (membershipApplicationKey: string, options?: LoadingOptions) => {
  const { membershipStore } = useStores()
  const { claimMembershipType, claimMembershipTypeStatus, claimedMembership } = membershipStore
  useData({ fetcher: claimMembershipType, dataKeys: membershipApplicationKey, ...options })

  const membershipTypeKey = claimedMembership?.membershipTypeKey
  const { membershipType, getMembershipTypeStatus } = useMembershipType(membershipTypeKey ?? "", {
    disableFetching: !membershipTypeKey,
  })
  return { claimedMembership, membershipType, claimMembershipTypeStatus, getMembershipTypeStatus }
}
