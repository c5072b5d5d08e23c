import { useCart } from "@/hooks/HooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"

import { useCheckoutScreenContext } from "../CheckoutScreenProvider"

/** Gives up the purchase, whichever way the screen goes. */
export const useCancelOnLeave = () => {
  const { cartStore } = useStores()
  const { key } = useCart().cart
  const { cancelTokenSource } = useCheckoutScreenContext()

  useNavigationEvents(
    "remove",
    () => {
      cancelTokenSource.current?.cancel()
      // A sign-out has taken the cart away already.
      cartStore.cartByKey(key)?.cancelCurrentPurchase()
    },
    [cartStore, key, cancelTokenSource],
  )
}
