/*
 * Builds on `useDepartment`: once the department is there, its followers are fetched, and the list
 * is put together from the user store by their keys.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "./useData"
import { useDepartment } from "./useDepartment"

/** The followers loaded so far. No list while the department itself is missing. */
export const useDepartmentFollowers = (departmentKey: string) => {
  const { userStore } = useStores()
  const { department, ...loading } = useDepartment(departmentKey)
  const fetcher = department && (() => department.getFollowers(true))
  // Focus and interval refreshes are off here, while the department keeps its own.
  useData({ fetcher, disableRefreshOnFocus: true, disableRefreshOnInterval: true })

  const list = department && {
    getFollowers: department.getFollowers,
    getFollowersStatus: department.getFollowersStatus,
    followers: userStore.usersByKeys(department.getFollowerUserKeys),
  }
  // The loading state is the department's; that of the followers is in the list.
  return { ...loading, list }
}
