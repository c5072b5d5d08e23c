import { useEffect, useReducer } from "react"

import { useCart } from "@/hooks/HooksIndex"
import { AUTO_RESERVE_LEAD, canAutoReserve, isTicketCart } from "@/models/ModelsIndex"

/** Whether the cart can be reserved at its release by itself. Turns true when the last ten minutes begin. */
export const useCanAutoReserve = () => {
  const { cart } = useCart()
  const [, look] = useReducer((looks: number) => looks + 1, 0)
  const release = isTicketCart(cart) ? cart.availability.date : null
  const releaseTime = release?.getTime()

  useEffect(() => {
    if (releaseTime === undefined) return
    const timeLeft = releaseTime - AUTO_RESERVE_LEAD - Date.now()
    if (timeLeft < 0) return
    const timer = setTimeout(look, timeLeft + 1)
    return () => clearTimeout(timer)
  }, [releaseTime])

  return canAutoReserve(release)
}
