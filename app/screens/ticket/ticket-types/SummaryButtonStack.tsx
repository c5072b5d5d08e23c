/*
 * Closes the ticket types screen with the bottom line, the stepper at step 0 and the button that
 * leads on.
 */
import { observer } from "mobx-react-lite"
import { useNavigation } from "@react-navigation/native"
import { ButtonStack, Separator } from "@/components/ComponentsIndex"
import { useTicketCart } from "@/hooks/HooksIndex"
import { CheckoutBottomLine, CheckoutStepper } from "@/modules/ModulesIndex"

/** What the tickets cost, and the way on. */
export const SummaryButtonStack = observer(() => {
  const { ticketCart } = useTicketCart()
  const navigation = useNavigation()

  // Questions come first: a cart that has some goes to their screen, and reaches the checkout from
  // there. Without questions the cart must be ready for checkout, or the press does nothing.
  const goOn = () => {
    if (ticketCart.hasRequestedInfo) navigation.navigate("requestedInfo")
    else if (ticketCart.readyForCheckout) navigation.navigate("checkoutScreen")
  }

  return (
    <>
      <Separator />
      <CheckoutBottomLine />
      <ButtonStack
        removeSeparator
        primaryCta={{ tx: "ticket-cart.continue:button-text", disabled: !ticketCart.hasItems, onPress: goOn }}
      >
        <CheckoutStepper currentStepOverride={0} marginBottom="contentMarginXs" />
      </ButtonStack>
    </>
  )
})
