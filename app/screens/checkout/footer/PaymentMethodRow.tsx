/*
 * Shows a spinner until the payment sheet is ready, and then fades in the title and the button for
 * choosing a method. A ticket cart has the stepper below in either case.
 */
import { observer } from "mobx-react-lite"
import { FadeIn } from "react-native-reanimated"

import { AnimatedBox, Box, Spinner, Text } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { isTicketCart } from "@/models/ModelsIndex"
import { CheckoutStepper } from "@/modules/ModulesIndex"

import {
  PAYMENT_METHOD_BOTTOM_MARGIN,
  PAYMENT_METHOD_HEIGHT,
  PAYMENT_METHOD_WITH_STEPPER_HEIGHT,
} from "../checkoutLayout"
import { PaymentMethodButton } from "./PaymentMethodButton"

/** How the buyer pays, once the payment sheet is ready. */
export const PaymentMethodRow = observer(({ onChoose }: { onChoose: () => void }) => {
  // The box has a minimum height for both states, so the footer needn't jump when the spinner
  // gives way to the row. The flag picks the height that counts in the stepper, and should agree
  // with the heights in checkoutLayout that WaitingStack uses.
  const { cart } = useCart()
  return (
    <Box
      justifyContent="center"
      minHeight={__FLAGS__.BROVANTA_AUG_24 ? PAYMENT_METHOD_WITH_STEPPER_HEIGHT : PAYMENT_METHOD_HEIGHT}
      marginBottom={PAYMENT_METHOD_BOTTOM_MARGIN}
    >
      {cart.paymentState.paymentSheetReady ? (
        <AnimatedBox
          entering={FadeIn}
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          gap="relatedContentMargin"
        >
          <Text variant="bodyMdBold" tx="checkout.payment-method.section-title" flexShrink={1} />
          <PaymentMethodButton onPress={onChoose} />
        </AnimatedBox>
      ) : (
        <Spinner />
      )}
      {isTicketCart(cart) && <CheckoutStepper />}
    </Box>
  )
})
