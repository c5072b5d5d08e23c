import { useEffect } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"

import { useAutoRetry } from "../useAutoRetry"

/** The memberships that the user holds or held. They load once; refreshing them is the caller's business. */
export const useOwnedMemberships = () => {
  const { membershipStore } = useStores()
  const { memberDetails, ownedMemberships, getOwnedMemberships, getOwnedMembershipsStatus } = membershipStore
  useEffect(() => void getOwnedMemberships(), [getOwnedMemberships])
  useAutoRetry(getOwnedMembershipsStatus, () => {
    // Another screen that shows them may have begun.
    if (membershipStore.getOwnedMembershipsStatus === "error") void getOwnedMemberships()
  })

  return {
    memberDetails,
    ownedMemberships,
    getOwnedMemberships,
    getOwnedMembershipsStatus,
    /** Whether nobody knows yet if there are any. */
    loading: !memberDetails && ["idle", "pending"].includes(getOwnedMembershipsStatus),
    /** Loads them again. There while none are held because that has failed. */
    retry:
      !memberDetails && getOwnedMembershipsStatus === "error" ? () => void getOwnedMemberships() : undefined,
  }
}
