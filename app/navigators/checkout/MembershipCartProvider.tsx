/*
 * Puts the membership cart stored under a route key into CartContext, together with the texts that
 * suit the cart's state. While the store has no membership cart under the key it renders nothing;
 * an effect then asks the store for one, and the observer renders again once it is there. The
 * texts are chosen on each render, so they follow the cart's sum and completion.
 */
import { observer } from "mobx-react-lite"
import { type PropsWithChildren, useEffect } from "react"

import { CartContext, type CheckoutScreenTx } from "@/hooks/HooksIndex"
import { type FullMembershipCart, isMembershipCart, type MembershipType } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useEvent } from "@/utils/useEvent"

type MembershipCartProviderProps = PropsWithChildren<{
  membershipType: MembershipType
  routeKey: string
  shouldGoBackOnSuccess?: boolean
}>

const purchaseTx: Partial<CheckoutScreenTx> = {
  failedToReserve: "membership-checkout.checkout-screen.failed-purchase:error-message",
  instructions: "membership-checkout.checkout-screen.instructions",
  primarySuccessCta: "membership-checkout.checkout-screen.view-membership:button-text",
}
const applicationTx: Partial<CheckoutScreenTx> = {
  confirmPurchaseCta: "membership-checkout.checkout-screen.requires-review.confirm-application",
  header: "membership-checkout.checkout-screen.requires-review.header-text",
  instructions: "membership-checkout.checkout-screen.requires-review.instructions",
}
const paidApplicationTx: Partial<CheckoutScreenTx> = {
  ...applicationTx,
  instructions: "membership-checkout.checkout-screen.requires-review.instructions-with-payment-info",
}

const getCheckoutScreenTx = ({ calculatedSum, checkoutCompleted, membershipType }: FullMembershipCart) => {
  // The application ends with the purchase: the next one would be reviewed again.
  if (!membershipType.requiresReview || checkoutCompleted) return purchaseTx
  // With review required and the checkout open, a sum of 0 gives the plain application texts. A
  // sum above 0 changes just the instructions, as paidApplicationTx spreads the rest.
  return calculatedSum > 0 ? paidApplicationTx : applicationTx
}

/** Gives each visit to a membership checkout a cart of its own. */
export const MembershipCartProvider = observer((props: MembershipCartProviderProps) => {
  const { membershipType, routeKey, shouldGoBackOnSuccess, children } = props
  const { cartStore } = useStores()
  const cart = cartStore.cartByKey(routeKey)

  // The store is changed in an effect and not while rendering, because this component observes the
  // same store.
  const openCart = useEvent(() => cartStore.setMembershipCart(routeKey, membershipType))
  useEffect(openCart, [openCart])

  // Screens below can rely on a cart in the context: they don't mount before it exists.
  if (!isMembershipCart(cart)) return null
  const checkoutScreenTx = getCheckoutScreenTx(cart)
  return (
    <CartContext.Provider value={{ cart, checkoutScreenTx, shouldGoBackOnSuccess }}>
      {children}
    </CartContext.Provider>
  )
})
