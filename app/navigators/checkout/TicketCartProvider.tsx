/*
 * Provides the ticket cart that belongs to the current route, with a fixed set of texts. It takes
 * the key from useRoute, so it must be rendered inside a screen. Nothing shows until the effect
 * has put a ticket cart into the store.
 */
import { useRoute } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { type PropsWithChildren, useEffect } from "react"

import { CartContext, type CheckoutScreenTx } from "@/hooks/HooksIndex"
import { type ActivityWithTickets, isTicketCart } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useEvent } from "@/utils/useEvent"

const checkoutScreenTx: Partial<CheckoutScreenTx> = {
  confirmPurchaseCta: "ticket-checkout.reserve-tickets:button-text",
  goBackDialogMessage: "ticket-checkout.go-back-dialog-message",
  instructions: "ticket-checkout.instructions",
  paymentInstructions: "ticket-checkout.pending-payment:info-text",
  paymentInstructionsWithPaymentDetails: "ticket-checkout.pending-payment-with-payment-details:info-text",
  primarySuccessCta: "ticket-checkout.success.view-event:button-text",
}

/** Gives each visit to a ticket checkout a cart of its own. */
export const TicketCartProvider = observer(
  ({ activity, children }: PropsWithChildren<{ activity: ActivityWithTickets }>) => {
    const { cartStore } = useStores()
    const { key } = useRoute()
    const cart = cartStore.cartByKey(key)

    // The route key, not the activity, identifies the cart: opening the same activity twice gives
    // two carts.
    const openCart = useEvent(() => cartStore.setTicketCart(key, activity))
    useEffect(openCart, [openCart])

    // A cart of another kind under this key counts as none.
    if (!isTicketCart(cart)) return null
    return <CartContext.Provider value={{ cart, checkoutScreenTx }}>{children}</CartContext.Provider>
  },
)
