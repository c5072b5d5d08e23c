/*
 * Loads the membership types of one department through `useData`, with the store's own fetcher,
 * getter and status. The list it returns is read straight from the store by the same key, so it
 * doesn't depend on the `data` of `useData`.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "./useData"

export const useDepartmentMemberships = (departmentKey: string) => {
  const { membershipStore } = useStores()
  const { getMembershipsByDepartment, membershipTypesByDepartment } = membershipStore
  const { loading } = useData({
    fetcher: getMembershipsByDepartment,
    dataKeys: departmentKey,
    getter: membershipTypesByDepartment,
    status: membershipStore.getMembershipsByDepartmentStatus,
  })
  // Read anew each time: the department may come after its memberships.
  return { membershipTypes: membershipTypesByDepartment(departmentKey), loading }
}
