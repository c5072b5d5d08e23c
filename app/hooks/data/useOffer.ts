/*
 * Loads one offer by its key. The returned `getOffer` is the `getData` of `useData`, not the
 * store's action of the same name.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { type LoadingOptions, useData } from "./useData"

export const useOffer = (offerKey: string, options?: LoadingOptions) => {
  const { getOffer, offerByKey, getOfferStatus } = useStores().offerStore
  const { data, loading, getData, status } = useData({
    fetcher: getOffer,
    dataKeys: offerKey,
    getter: offerByKey,
    status: getOfferStatus,
    ...options,
  })
  return { offer: data, loading, getOffer: getData, status }
}
