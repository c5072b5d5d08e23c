import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "./useData"

export const useCompanyOffers = (companyKey: string) => {
  const { getOffersByCompany, offersByCompanyKey, getOffersByCompanyStatus } = useStores().offerStore
  const { getData, status } = useData({
    fetcher: getOffersByCompany,
    dataKeys: companyKey,
    getter: offersByCompanyKey,
    status: getOffersByCompanyStatus,
  })
  // Read anew: offers of the same owner also come in with other lists.
  return { companyOffers: offersByCompanyKey(companyKey), getOffers: getData, status }
}
