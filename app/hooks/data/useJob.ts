/*
 * Loads one job by its key, with the store as the source of the record. Settings in `options` win
 * over those of the same name given here.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { type LoadingOptions, useData } from "./useData"

export const useJob = (jobKey: string, options?: LoadingOptions) => {
  const { getJob, jobByKey, getJobStatus } = useStores().jobStore
  const { data, loading, getData, status } = useData({
    fetcher: getJob,
    dataKeys: jobKey,
    getter: jobByKey,
    status: getJobStatus,
    ...options,
  })
  return { job: data, loading, getJob: getData, status }
}
