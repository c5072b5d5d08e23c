import { useDialog } from "@/components/dialog/useDialog"
import { useCart } from "@/hooks/HooksIndex"
import { navigationRef } from "@/utils/navigation/navigationRef"

import { useCheckoutScreenContext } from "./CheckoutScreenProvider"

/** Buys what is in the cart, for as long as the screen is open. An application goes on without it. */
export const usePurchase = () => {
  const { cart } = useCart()
  const { cancelTokenSource } = useCheckoutScreenContext()
  const tellRefusal = useDialog({
    titleTx: "error.generic",
    buttons: [
      {
        tx: "membership-checkout.checkout-screen.view-membership:button-text",
        onPress: () => navigationRef.navigate("membershipDetail", { membershipTypeKey: cart.meta.hostKey }),
      },
    ],
  })

  return async () => {
    const hasFailedUnseen = await cart.purchase(cancelTokenSource.current?.token)
    if (hasFailedUnseen === true) tellRefusal()
  }
}
