/*
 * Loads one company ad for a placement through `useData`, and sends the placement and the record
 * context with the request. Ads are read from the store by their key alone, so a change of
 * placement or context does not start a fetch.
 */
import { useCallback } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"
import type { CompanyAdPlacement } from "@/services/api/company-ad/companyAdPlacements"
import { useRecordContext } from "@/utils/records/useRecordContext"

import { type LoadingOptions, useData } from "./useData"

export const useCompanyAd = (
  companyAdKey: string,
  placement: CompanyAdPlacement,
  contextPart?: string,
  options?: LoadingOptions,
) => {
  const { getCompanyAd, companyAdByKey, getCompanyAdStatus } = useStores().companyAdStore
  const context = useRecordContext(contextPart) ?? ""
  const fetcher = useCallback(
    (key: string) => getCompanyAd(key, placement, context),
    [getCompanyAd, placement, context],
  )
  // An ad stays as it was loaded, without the usual refreshes, unless the caller's options, spread
  // last, turn them on again.
  const { data } = useData({
    fetcher,
    dataKeys: companyAdKey,
    getter: companyAdByKey,
    status: getCompanyAdStatus,
    disableRefreshOnFocus: true,
    disableRefreshOnInterval: true,
    ...options,
  })
  return { companyAd: data ?? null }
}
