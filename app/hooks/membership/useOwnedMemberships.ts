import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "../data/useData"

/** The memberships that the user holds or held. They load once; refreshing them is the caller's business. */
export const useOwnedMemberships = () => {
  const { membershipStore } = useStores()
  const { memberDetails, ownedMemberships, getOwnedMemberships, getOwnedMembershipsStatus } = membershipStore
  const { loading } = useData({
    fetcher: getOwnedMemberships,
    useLoadingState: !membershipStore.hasOwnedMemberships,
    disableRefreshOnFocus: true,
    disableRefreshOnInterval: true,
  })
  return { memberDetails, ownedMemberships, getOwnedMemberships, getOwnedMembershipsStatus, loading }
}
