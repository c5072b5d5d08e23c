import { useNavigation } from "@react-navigation/native"

import { useCart } from "@/hooks/HooksIndex"
import { useApplicationRefusal } from "@/modules/ModulesIndex"

import { useCheckoutScreenContext } from "./CheckoutScreenProvider"

/** Buys what is in the cart, for as long as the screen is open. */
export const usePurchase = () => {
  const { cart } = useCart()
  const { cancelTokenSource } = useCheckoutScreenContext()
  const navigation = useNavigation()
  const tellRefusal = useApplicationRefusal(cart.meta.hostKey)

  return async () => {
    const outcome = await cart.purchase(cancelTokenSource.current?.token)
    if (outcome === "error" && !navigation.isFocused()) tellRefusal()
  }
}
