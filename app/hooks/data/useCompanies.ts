/*
 * Reads a list of companies from the store, and leaves loading the absent ones to
 * `useMissingData`, with the caller's context in the request.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { useMissingData } from "./useMissingData"

export const useCompanies = (companyKeys: readonly string[], context: string) => {
  const { companiesByKeys, companyByKey, getCompaniesByKeys } = useStores().companyStore
  const loading = useMissingData(companyKeys, companyByKey, (keys) => getCompaniesByKeys(keys, context))
  return { companies: companiesByKeys(companyKeys), ...loading }
}
