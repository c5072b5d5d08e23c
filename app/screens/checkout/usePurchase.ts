import { useDialog } from "@/components/dialog/useDialog"
import { useCart } from "@/hooks/HooksIndex"
import { navigationRef } from "@/utils/navigation/navigationRef"

import { viewApplicationButton } from "../membership-checkout/viewApplicationButton"
import { useCheckoutScreenContext } from "./CheckoutScreenProvider"

/** Buys what is in the cart, for as long as the screen is open. An application goes on without it. */
export const usePurchase = () => {
  const { cart } = useCart()
  const { cancelTokenSource } = useCheckoutScreenContext()
  const membershipTypeKey = cart.meta.hostKey

  const tellFailure = {
    refused: useDialog({
      titleTx: "error.generic",
      buttons: [
        {
          tx: "membership-checkout.checkout-screen.view-membership:button-text",
          onPress: () => navigationRef.navigate("membershipDetail", { membershipTypeKey }),
        },
      ],
    }),
    otherPeriod: useDialog({
      titleTx: "error.apply-for-membership.other-period",
      buttons: [viewApplicationButton(membershipTypeKey)],
    }),
  }

  return async () => {
    const failure = await cart.purchase(cancelTokenSource.current?.token)
    if (failure) tellFailure[failure]()
  }
}
