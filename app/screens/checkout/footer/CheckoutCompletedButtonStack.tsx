/*
 * Shows the single button that follows a completed checkout, with the stepper above it for a
 * ticket cart. The cart's context may bring its own handler for the button, and otherwise the kind
 * of cart decides where it leads.
 */
import { observer } from "mobx-react-lite"

import { ButtonStack } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { isTicketCart } from "@/models/ModelsIndex"
import { CheckoutStepper } from "@/modules/ModulesIndex"
import { useCloseCheckout } from "../../membership-checkout/useCloseCheckout"
import { useViewMembership } from "../../membership-checkout/useViewMembership"

/** Leads on from a completed checkout. */
export const CheckoutCompletedButtonStack = observer(() => {
  const { cart, checkoutScreenTx, onPrimarySuccessCtaPress } = useCart()
  const close = useCloseCheckout()
  const viewMembership = useViewMembership()

  const goOn = () => {
    // The handler from the context replaces both ways below, so neither close nor viewMembership
    // runs when it is set.
    if (onPrimarySuccessCtaPress) return onPrimarySuccessCtaPress()
    if (isTicketCart(cart)) close()
    else viewMembership()
  }

  return (
    <ButtonStack removeSeparator primaryCta={{ tx: checkoutScreenTx.primarySuccessCta, onPress: goOn }}>
      {isTicketCart(cart) && <CheckoutStepper marginBottom="contentMarginXs" />}
    </ButtonStack>
  )
})
