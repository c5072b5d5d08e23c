import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "./useData"
import { useDepartment } from "./useDepartment"

/** The followers loaded so far. Nothing while the department itself is missing. */
export const useDepartmentFollowers = (departmentKey: string) => {
  const { userStore } = useStores()
  const { department } = useDepartment(departmentKey)
  const fetcher = department && (() => department.getFollowers(true))
  useData({ fetcher, disableRefreshOnFocus: true, disableRefreshOnInterval: true })

  if (!department) return undefined
  const { getFollowers, getFollowersStatus, getFollowerUserKeys } = department
  return { getFollowers, getFollowersStatus, followers: userStore.usersByKeys(getFollowerUserKeys) }
}
