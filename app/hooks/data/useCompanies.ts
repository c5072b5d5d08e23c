import { useCallback } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "./useData"

/** Companies by their keys. Fetches those that the store lacks. */
export const useCompanies = (companyKeys: readonly string[], context: string) => {
  const { companiesByKeys, companyByKey, getCompaniesByKeys } = useStores().companyStore
  const fetcher = useCallback(
    (keys: readonly string[]) =>
      getCompaniesByKeys(
        keys.filter((key) => !companyByKey(key)),
        context,
      ),
    [companyByKey, getCompaniesByKeys, context],
  )
  const isComplete = companyKeys.every((key) => companyByKey(key))
  const { status } = useData({ fetcher, dataKeys: companyKeys, disableFetching: isComplete })
  return { companies: companiesByKeys(companyKeys), status: isComplete ? ("done" as const) : status }
}
