import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "./useData"

export const useDepartmentOffers = (departmentKey: string) => {
  const { getOffersByDepartment, offersByDepartmentKey, getOffersByDepartmentStatus } = useStores().offerStore
  const { getData, status } = useData({
    fetcher: getOffersByDepartment,
    dataKeys: departmentKey,
    getter: offersByDepartmentKey,
    status: getOffersByDepartmentStatus,
  })
  // Read anew: offers of the same owner also come in with other lists.
  return { departmentOffers: offersByDepartmentKey(departmentKey), getOffers: getData, status }
}
