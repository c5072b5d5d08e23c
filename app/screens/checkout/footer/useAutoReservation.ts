import { useEffect } from "react"

import { useCart } from "@/hooks/HooksIndex"
import { useSyncedRef } from "@/utils/useSyncedRef"

/** Starts the purchase at the release, if the buyer has asked for it. */
export const useAutoReservation = (purchase: () => void) => {
  const reserveAt = useCart().cart.willAutoReserveTicketsAt?.getTime()
  const latestPurchase = useSyncedRef(purchase)

  useEffect(() => {
    if (reserveAt === undefined) return
    const timer = setTimeout(() => latestPurchase.current(), reserveAt - Date.now())
    return () => clearTimeout(timer)
  }, [reserveAt, latestPurchase])
}
