/*
 * Loads one user by key and hands on the record, its loading state and `getUser`, which loads it
 * again without being told the key.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { type LoadingOptions, useData } from "./useData"

export const useUser = (userKey: string, options?: LoadingOptions) => {
  const { getUser, userByKey, getUserStatus } = useStores().userStore
  const { data, getData, loading, status } = useData({
    fetcher: getUser,
    dataKeys: userKey,
    getter: userByKey,
    status: getUserStatus,
    ...options,
  })
  return { user: data, getUser: getData, loading, getUserStatus: status }
}
