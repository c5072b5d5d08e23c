/*
 * Connects the activity store to `useData` for one key, and gives the results names that fit an
 * activity.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { type DataOptions, useData } from "./useData"

/**
 * The source stays out of reach, since the options are spread last and would replace it.
 */
type Options = Omit<DataOptions<string, unknown>, "fetcher" | "dataKeys" | "getter" | "status">

export const useActivity = (activityKey: string, options?: Options) => {
  const { getActivityByKey, activityByKey, getActivityStatus } = useStores().activityStore
  const { data, loading, getData, status } = useData({
    fetcher: getActivityByKey,
    dataKeys: activityKey,
    getter: activityByKey,
    status: getActivityStatus,
    ...options,
  })
  return { activity: data, getActivity: getData, loading, getActivityStatus: status }
}
