import { useEffect } from "react"

import { useCart } from "@/hooks/HooksIndex"
import { hasPassed } from "@/models/helpers/hasPassed"
import { useSyncedRef } from "@/utils/useSyncedRef"

/** Starts the purchase at the release, if the buyer has asked for it. */
export const useAutoReservation = (purchase: () => void) => {
  const { cart } = useCart()
  const reserveAt = cart.isOrderedElsewhere ? undefined : cart.willAutoReserveTicketsAt?.getTime()
  const isDue = reserveAt !== undefined && hasPassed(reserveAt)
  const latestPurchase = useSyncedRef(purchase)

  useEffect(() => {
    if (!isDue) return
    // The purchase takes the countdown off the screen, which would have noted the release.
    cart.setSelling()
    latestPurchase.current()
  }, [cart, isDue, latestPurchase])
}
