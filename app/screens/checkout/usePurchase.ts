import { useCart } from "@/hooks/HooksIndex"

import { useCheckoutScreenContext } from "./CheckoutScreenProvider"

/** Buys what is in the cart, for as long as the screen is open. */
export const usePurchase = () => {
  const { cart } = useCart()
  const { cancelTokenSource } = useCheckoutScreenContext()
  return () => void cart.purchase(cancelTokenSource.current?.token)
}
