/*
 * Loads the sample activity, has a cart filled with its tickets and provides the cart to the
 * children, together with the texts of the checkout. Nothing is drawn until the cart is there.
 */
import type { PropsWithChildren } from "react"
import { observer } from "mobx-react-lite"
import { CartContext } from "@/hooks/HooksIndex"
import { useActivity } from "@/hooks/data/DataHooksIndex"
import { isActivityWithTickets, isTicketCart } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { sampleKeys } from "../sampleKeys"
import { useSampleCart } from "./useSampleCart"

/**
 * Holds just the texts that differ from the defaults, since the context takes a partial set.
 */
const checkoutScreenTx = {
  confirmPurchaseCta: "ticket-checkout.reserve-tickets:button-text",
  instructions: "ticket-checkout.instructions",
} as const

/** Gives the screen within a cart of tickets. */
export const TicketCheckoutContainer = observer(({ children }: PropsWithChildren) => {
  const { cartStore } = useStores()
  const { activity } = useActivity(sampleKeys.ticketActivity)
  // The assertion on activity relies on the guard beside it: the cart is opened only after that
  // has passed.
  const cart = useSampleCart(isActivityWithTickets(activity), (key) =>
    cartStore.setTicketCart(key, activity!),
  )
  if (!isTicketCart(cart)) return null
  return <CartContext.Provider value={{ cart, checkoutScreenTx }}>{children}</CartContext.Provider>
})
