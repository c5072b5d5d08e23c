import { useCallback } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

import { useData } from "./useData"

/** Several jobs that somebody has listed, such as a link or a pin on the map. */
export const useJobs = (jobKeys: string[]) => {
  const { getJobsByKeys, jobsByKeys, getJobsByKeysStatus } = useStores().jobStore
  const context = useRecordContext() ?? "job_group"
  const fetcher = useCallback((keys: string[]) => getJobsByKeys(keys, context), [getJobsByKeys, context])
  const { getData, status } = useData({
    fetcher,
    dataKeys: jobKeys,
    getter: jobsByKeys,
    status: getJobsByKeysStatus,
  })
  return { jobs: jobsByKeys(jobKeys), getJobs: getData, status }
}
