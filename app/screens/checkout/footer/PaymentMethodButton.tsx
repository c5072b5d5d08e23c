/*
 * Offers a text button until a payment method is chosen, and then that method's picture and label.
 * Either form calls the same onPress, so a chosen method can still be changed, but not while a
 * payment is pending.
 */
import { observer } from "mobx-react-lite"

import { Image, Pressable, PressableText, Text } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { translate } from "@/i18n/I18nIndex"

const PICTURE_SIZE = 50

/** Shows the chosen card or wallet, and opens the payment sheet. */
export const PaymentMethodButton = observer(({ onPress }: { onPress: () => void }) => {
  const { paymentState, paymentStatus } = useCart().cart
  const { paymentMethod } = paymentState
  // Locks both forms: the text button loses its handler and the row is disabled, so the method
  // can't change under a running payment.
  const isPaying = paymentStatus === "pending"

  if (!paymentMethod) {
    return (
      <PressableText
        tx="checkout.payment-method.choose-payment-method:button-text"
        onPress={isPaying ? undefined : onPress}
      />
    )
  }
  return (
    <Pressable
      role="button"
      aria-label={`${translate("checkout.payment-method.section-title")}: ${paymentMethod.label}`}
      flexDirection="row"
      alignItems="center"
      disabled={isPaying}
      onPress={onPress}
    >
      <Image
        source={`data:image/png;base64,${paymentMethod.image}`}
        contentFit="contain"
        width={PICTURE_SIZE}
        height={PICTURE_SIZE}
        marginRight="relatedContentMargin"
      />
      <Text color="checkoutScreenPaymentMethodCardNumber" text={paymentMethod.label} />
    </Pressable>
  )
})
