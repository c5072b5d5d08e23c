import { StackActions } from "@react-navigation/native"

import { useDialog } from "@/components/dialog/useDialog"
import { useCart } from "@/hooks/HooksIndex"
import { navigationRef } from "@/utils/navigation/navigationRef"

import { useCheckoutScreenContext } from "./CheckoutScreenProvider"

/** Buys what is in the cart, for as long as the screen is open. An application goes on without it. */
export const usePurchase = () => {
  const { cart } = useCart()
  const { cancelTokenSource } = useCheckoutScreenContext()
  const params = { membershipTypeKey: cart.meta.hostKey }

  const tellFailure = {
    refused: useDialog({
      titleTx: "error.generic",
      buttons: [
        {
          tx: "membership-checkout.checkout-screen.view-membership:button-text",
          onPress: () => navigationRef.navigate("membershipDetail", params),
        },
      ],
    }),
    otherPeriod: useDialog({
      titleTx: "error.apply-for-membership.other-period",
      buttons: [
        {
          tx: "membership-detail.view-application:button-text",
          // On top also of the checkout that the student may still be in.
          onPress: () => navigationRef.dispatch(StackActions.push("membershipCheckoutStack", params)),
        },
      ],
    }),
  }

  return async () => {
    const failure = await cart.purchase(cancelTokenSource.current?.token)
    if (failure) tellFailure[failure]()
  }
}
