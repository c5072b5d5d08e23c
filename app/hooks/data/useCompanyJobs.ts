import { type RefObject, useCallback } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"
import { buildContext } from "@/utils/records/buildContext"
import { useRecordContext } from "@/utils/records/useRecordContext"

import { type LoadingOptions, useData } from "./useData"

/** A company's open jobs: as many as its page needs, unless there is a limit, which may grow before a load. */
export const useCompanyJobs = (
  companyKey: string,
  { limitRef, ...options }: LoadingOptions & { limitRef?: RefObject<number> } = {},
) => {
  const { getJobsByCompany, jobsByCompanyKey, getJobsByCompanyStatus } = useStores().jobStore
  const context = useRecordContext() ?? buildContext("comp", "jobs")
  const fetcher = useCallback(
    (key: string) => getJobsByCompany(key, context, limitRef?.current),
    [getJobsByCompany, context, limitRef],
  )
  const { loading, getData, status } = useData({
    fetcher,
    dataKeys: companyKey,
    getter: jobsByCompanyKey,
    status: getJobsByCompanyStatus,
    ...options,
  })
  // Read anew: jobs of the company also come in with other lists.
  return {
    companyJobs: jobsByCompanyKey(companyKey),
    getCompanyJobs: getData,
    getJobsByCompanyStatus: status,
    loading,
  }
}
