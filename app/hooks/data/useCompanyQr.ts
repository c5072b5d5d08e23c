import { useCallback } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "./useData"

/** Checks the code that the student has scanned to get to the company, if any. */
export const useCompanyQr = (companyKey: string, companyQrKey?: string) => {
  const { getCompanyQr, companyQrIsActive } = useStores().companyStore
  const isActive = companyQrIsActive(companyQrKey)
  const fetcher = useCallback(
    async () => companyQrKey && getCompanyQr(companyKey, companyQrKey),
    [getCompanyQr, companyKey, companyQrKey],
  )
  const { loading } = useData({
    fetcher: companyQrKey ? fetcher : undefined,
    dataKeys: companyQrKey,
    // What a later check finds shows without a spinner in place of the company.
    useLoadingState: Boolean(companyQrKey) && isActive === undefined,
  })
  return { isActive, loading }
}
