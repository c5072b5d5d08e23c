import { useEffect } from "react"

import { useCart } from "@/hooks/HooksIndex"
import { useSyncedRef } from "@/utils/useSyncedRef"

/** Starts the purchase at the release, if the buyer has asked for it. */
export const useAutoReservation = (purchase: () => void) => {
  const { cart } = useCart()
  const reserveAt = cart.isPaidElsewhere ? undefined : cart.willAutoReserveTicketsAt?.getTime()
  const latestPurchase = useSyncedRef(purchase)

  useEffect(() => {
    if (reserveAt === undefined) return
    const reserve = () => {
      // The purchase takes the countdown off the screen, which would have noted the release.
      cart.setSelling()
      latestPurchase.current()
    }
    const timer = setTimeout(reserve, reserveAt - Date.now())
    return () => clearTimeout(timer)
  }, [cart, reserveAt, latestPurchase])
}
