import { useContext } from "react"

import type { FullMembershipCart, TicketCart } from "@/models/ModelsIndex"

import { CartContext, type CheckoutScreenTx, defaultCheckoutScreenTx } from "./CartContext"

/** The cart of the surrounding checkout, and the texts of its last screen. */
export const useCart = () => {
  const context = useContext(CartContext)
  const checkoutScreenTx: CheckoutScreenTx = { ...defaultCheckoutScreenTx, ...context.checkoutScreenTx }
  return { ...context, checkoutScreenTx }
}

/** For screens of the ticket checkout only. */
export const useTicketCart = () => ({ ticketCart: useCart().cart as TicketCart })

/** For screens of the membership checkout only. */
export const useMembershipCart = () => ({ membershipCart: useCart().cart as FullMembershipCart })
