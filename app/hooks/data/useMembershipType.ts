/*
 * Loads one membership type, but reads the record from the store rather than from `data`. A record
 * that came with a list is thus returned at once, while `getMembershipTypeStatus` still tells how
 * its own request went.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { type LoadingOptions, useData } from "./useData"

export const useMembershipType = (membershipTypeKey: string, options?: LoadingOptions) => {
  const { getMembershipType, membershipTypeByKey, getMembershipTypeStatus } = useStores().membershipStore
  const { loading, getData, status } = useData({
    fetcher: getMembershipType,
    dataKeys: membershipTypeKey,
    getter: membershipTypeByKey,
    status: getMembershipTypeStatus,
    ...options,
  })
  return {
    membershipType: membershipTypeByKey(membershipTypeKey),
    loading,
    getMembershipType: getData,
    getMembershipTypeStatus: status,
  }
}
