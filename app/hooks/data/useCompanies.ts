import { useStores } from "@/models/root-store/RootStoreIndex"

/** Those of the companies that the store holds. Fetches nothing. */
export const useCompanies = (companyKeys: readonly string[]) => ({
  companies: useStores().companyStore.companiesByKeys(companyKeys),
})
