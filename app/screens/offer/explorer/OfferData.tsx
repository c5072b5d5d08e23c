import { useCallback } from "react"
import { observer } from "mobx-react-lite"
import { useData } from "@/hooks/data/DataHooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Loads the first offers, and some more at each return to them. */
export const OfferData = observer(() => {
  const { getOffersByFilter } = useStores().offerStore
  const fetcher = useCallback(() => getOffersByFilter(), [getOffersByFilter])
  useData({ fetcher, refreshOnFocusInterval: 0, disableRefreshOnInterval: true })
  return null
})
