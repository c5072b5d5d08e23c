/*
 * Loads one company through `useData`, with an optional profile key that goes along in the
 * request.
 */
import { useCallback } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"

import { type LoadingOptions, useData } from "./useData"

export const useCompany = (companyKey: string, companyProfileKey?: string, options?: LoadingOptions) => {
  const { getCompany, companyByKey, getCompanyStatus } = useStores().companyStore
  // The profile key is not part of `dataKeys`: when it alone changes, no fetch starts, but the
  // next one uses it.
  const fetcher = useCallback(
    (key: string) => getCompany({ companyKey: key, companyProfileKey }),
    [getCompany, companyProfileKey],
  )
  const { data, loading, getData, status } = useData({
    fetcher,
    dataKeys: companyKey,
    getter: companyByKey,
    status: getCompanyStatus,
    ...options,
  })
  return { company: data, loading, getCompany: getData, getCompanyStatus: status }
}
