import { useCart } from "@/hooks/HooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"

import { useCheckoutScreenContext } from "../CheckoutScreenProvider"

/** Gives up the purchase, whichever way the screen has gone. What has been bought isn't offered again. */
export const useCancelOnLeave = () => {
  const rootStore = useStores()
  const { key } = useCart().cart
  const { cancelTokenSource } = useCheckoutScreenContext()

  useNavigationEvents(
    "remove",
    () => {
      cancelTokenSource.current?.cancel()
      // A sign-out has put another store in place of the one with the cart.
      const cart = rootStore.cartStore.cartByKey(key)
      if (cart?.checkoutCompleted) cart.addedEntryCategories.forEach((category) => category.setQuantity(0))
      cart?.cancelCurrentPurchase()
    },
    [rootStore, key, cancelTokenSource],
  )
}
