import { useCallback, useEffect } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"

export const useFollowedCompanies = () => {
  const { followedCompanies, getFollowedCompanies, getFollowedCompaniesStatus } = useStores().companyStore
  // A list may hand its refresher arguments of its own.
  const refresher = useCallback(() => getFollowedCompanies(), [getFollowedCompanies])
  useEffect(() => void refresher(), [refresher])
  return { companies: followedCompanies, refresher, status: getFollowedCompaniesStatus }
}
