/*
 * Shows how a payment ended for the cart that the store holds as having news. The outcome is part
 * of the translation keys, so a new one needs a title and a message under its name. The button and
 * a dismissal both forget it.
 */
import { observer } from "mobx-react-lite"

import { Button, Dialog, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Tells whoever left a checkout while paying how that ended, wherever they are by then. */
export const LeftPaymentDialog = observer(() => {
  const cart = useStores().cartStore.cartWithNews
  // Covers a missing cart as well as one without an outcome, from which no keys could be built.
  if (!cart?.leftPaymentOutcome) return null

  const { forgetLeftPaymentOutcome, hostName: name, leftPaymentOutcome } = cart
  const titleTx = `checkout.left-payment.${leftPaymentOutcome}.title` as const
  return (
    <Dialog aria-label={translate(titleTx)} gap="contentMarginSm" onDismiss={forgetLeftPaymentOutcome}>
      <Text role="heading" variant="bodyLgBold" textAlign="center" tx={titleTx} />
      <Text
        textAlign="center"
        tx={`checkout.left-payment.${leftPaymentOutcome}.message`}
        txOptions={{ name }}
      />
      <Button tx="button.got-it" onPress={forgetLeftPaymentOutcome} />
    </Dialog>
  )
})
