import { observer } from "mobx-react-lite"
import { useNavigation } from "@react-navigation/native"

import { ButtonStack } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { isTicketCart } from "@/models/ModelsIndex"
import { CheckoutStepper } from "@/modules/ModulesIndex"

/** Leads on from a completed checkout. */
export const CheckoutCompletedButtonStack = observer(() => {
  const { cart, checkoutScreenTx, shouldGoBackOnSuccess, onPrimarySuccessCtaPress } = useCart()
  const navigation = useNavigation()

  const goOn = () => {
    if (onPrimarySuccessCtaPress) return onPrimarySuccessCtaPress()
    if (isTicketCart(cart) || shouldGoBackOnSuccess) return navigation.getParent()?.goBack()
    const params = { membershipTypeKey: cart.meta.hostKey }
    navigation.reset({ index: 0, routes: [{ name: "membershipDetail", params }] })
  }

  return (
    <ButtonStack removeSeparator primaryCta={{ tx: checkoutScreenTx.primarySuccessCta, onPress: goOn }}>
      {isTicketCart(cart) && <CheckoutStepper marginBottom="contentMarginXs" />}
    </ButtonStack>
  )
})
