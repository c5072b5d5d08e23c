/*
 * Lists the cart's contents in a scroller, with hints above and the discount code card below. What
 * shows depends on the kind of cart and on the state of its purchase, which observer follows.
 */
import { observer } from "mobx-react-lite"
import { StyleSheet } from "react-native"
import { FadeOut } from "react-native-reanimated"

import { Box, Text } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { isTicketCart } from "@/models/ModelsIndex"
import { CheckoutSuccessAd, DiscountCodeCard, InfoBox } from "@/modules/ModulesIndex"
import { KeyboardAwareScroller } from "@/platform/keyboard/KeyboardAwareScroller"
import { flexStyles, spacing } from "@/theme/ThemeIndex"

import { CheckoutSummaryCard } from "./CheckoutSummaryCard"

/** What is in the cart, and what can still change its price. */
export const CheckoutSummary = observer(() => {
  const { cart } = useCart()
  const txOptions = { count: cart.totalNumberOfEntries }
  // Narrows the type once for the parts below. For another kind of cart it is undefined, which
  // leaves out both the ad and the discount code card.
  const ticketCart = isTicketCart(cart) ? cart : undefined

  // Handled taps reach a button while the keyboard is open, so a discount code can be submitted
  // without closing it first. The hint about automatic reservation goes once it is armed. The
  // discount card ignores touches while the purchase is pending, so the code can't be changed
  // through it in the middle of a reservation.
  return (
    <KeyboardAwareScroller
      style={flexStyles.flex}
      contentContainerStyle={styles.content}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      bottomOffset={spacing.screenPadding}
    >
      {cart.canAutoReserveTickets && !cart.willAutoReserveTicketsAt && (
        <InfoBox
          icon="information-circle"
          titleTx="ticket-checkout.auto-reserve-ticket-instructions.title"
          titleTxOptions={txOptions}
          bodyTx="ticket-checkout.auto-reserve-ticket-instructions.body"
          bodyTxOptions={txOptions}
        />
      )}
      {ticketCart && __FLAGS__.BROVANTA_AUG_24 && <CheckoutSuccessAd />}
      <Box gap="contentMarginSm">
        <Text role="heading" variant="bodyLgBold" tx="checkout.summary.section-title" />
        {cart.cartSummary.map((item, index) => (
          <CheckoutSummaryCard key={index} item={item} />
        ))}
      </Box>
      {ticketCart?.discountCodeStore && ticketCart.showDiscountCodeCard && (
        <DiscountCodeCard
          discountCodeStore={ticketCart.discountCodeStore}
          onSubmit={ticketCart.checkDiscountCode}
          exiting={FadeOut}
          pointerEvents={cart.purchaseStatus === "pending" ? "none" : "auto"}
        />
      )}
    </KeyboardAwareScroller>
  )
})

/**
 * With flexGrow the content fills the scroller even when the cart is short, and still scrolls when
 * it is long.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    paddingHorizontal: spacing.screenPadding,
    paddingVertical: spacing.containerPaddingLg,
    gap: spacing.contentMarginLg,
  },
})
