import { useState } from "react"

import { useCart } from "@/hooks/HooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { Time } from "@/utils/Time"
import { useFocusEvent } from "@/utils/records/useFocusEvent"
import { useInterval } from "@/utils/useInterval"

const MIN_INTERVAL = 20 * Time.SECOND
const MAX_INTERVAL = 40 * Time.SECOND

/**
 * Has the checkout learn what its organiser changes: on each return, and now and then while it waits for a release.
 * Thousands may wait for the same one, so each asks at an interval of its own.
 */
export const useFreshOffer = () => {
  const { cart } = useCart()
  const rootStore = useStores()
  const [interval] = useState(() => MIN_INTERVAL + Math.random() * (MAX_INTERVAL - MIN_INTERVAL))

  const load = () => {
    if (!cart.isBuying) void cart.loadOffer()
  }
  useFocusEvent(load)
  useInterval(interval, () => {
    if (cart.availability.status === "pending" && !rootStore.circuitBreakerActive) load()
  })
}
