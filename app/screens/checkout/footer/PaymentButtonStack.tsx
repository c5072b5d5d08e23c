/*
 * Confirms the payment once a method has been chosen in the row above the button. Both actions
 * come from one usePayment call for the cart, while the button's state is read from the cart
 * itself.
 */
import { observer } from "mobx-react-lite"

import { ButtonStack } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { usePayment } from "@/hooks/payment/PaymentHooksIndex"

import { PaymentMethodRow } from "./PaymentMethodRow"

/** Takes the payment. */
export const PaymentButtonStack = observer(() => {
  const { cart } = useCart()
  const { choosePaymentOption, confirmPayment } = usePayment(cart)

  return (
    <ButtonStack
      removeSeparator
      primaryCta={{
        tx: "checkout.complete-purchase:button-text",
        disabled: !cart.paymentState.paymentMethod,
        loading: cart.paymentStatus === "pending",
        // Drops the promise, so a failure can show only through the cart's state.
        onPress: () => void confirmPayment(),
      }}
    >
      <PaymentMethodRow onChoose={() => void choosePaymentOption()} />
    </ButtonStack>
  )
})
