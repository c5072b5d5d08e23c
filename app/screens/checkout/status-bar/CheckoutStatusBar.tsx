/*
 * Picks the message that fits the state of the cart. The checks run from the most final state to
 * the least: completed, pending, idle, and then errors and the wait for payment. Apart from that
 * last group, one bar shows at a time.
 */
import { observer } from "mobx-react-lite"

import { StatusBar } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"

import { CheckoutPendingFeedback } from "./CheckoutPendingFeedback"
import { CountdownStatusBar } from "./CountdownStatusBar"
import { PaymentPendingStatusBar } from "./PaymentPendingStatusBar"
import { PurchaseErrorStatusBar } from "./PurchaseErrorStatusBar"

/** Tells the buyer what to do, and what is happening. */
export const CheckoutStatusBar = observer(() => {
  const { cart, checkoutScreenTx } = useCart()
  const { purchaseStatus, paymentStatus, paymentErrorMessage, shouldProcessPayment } = cart

  if (cart.checkoutCompleted) {
    const tx = shouldProcessPayment
      ? "checkout.success.with-payment:callout-text"
      : "checkout.success.without-payment:callout-text"
    return <StatusBar role="status" variant="success" tx={tx} />
  }
  if (purchaseStatus === "pending") {
    // An unanswered request comes before what the order says. Without an order canCount is
    // undefined, not false, so the ordinary feedback shows.
    if (cart.isUnanswered) return <StatusBar role="status" tx="checkout.unanswered:info-text" />
    if (cart.order?.canCount === false) return <StatusBar role="status" tx="checkout.held-up:info-text" />
    return <CheckoutPendingFeedback />
  }
  if (purchaseStatus === "idle") {
    // While the release is still ahead, the countdown hides both the note about an earlier order
    // and the instructions.
    if (cart.availability.status === "pending") return <CountdownStatusBar />
    if (cart.unsettledOrder) {
      const { isFree } = cart.unsettledOrder
      const tx = isFree ? "checkout.earlier-order:info-text" : "checkout.earlier-payment:info-text"
      return <StatusBar role="status" tx={tx} />
    }
    const txOptions = { count: cart.totalNumberOfEntries }
    return <StatusBar role="status" tx={checkoutScreenTx.instructions} txOptions={txOptions} />
  }
  // Only error and done get here, and several bars may show together: a failed purchase before the
  // release has its error above the countdown. A done purchase shows nothing until the payment
  // sheet is ready, unless the payment has failed.
  return (
    <>
      {purchaseStatus === "error" && <PurchaseErrorStatusBar />}
      {purchaseStatus === "error" && cart.availability.status === "pending" && <CountdownStatusBar />}
      {paymentStatus === "error" && (
        <StatusBar
          role="alert"
          variant="alert"
          {...(paymentErrorMessage ? { text: paymentErrorMessage } : { tx: "checkout.failure:callout-text" })}
        />
      )}
      {purchaseStatus === "done" && shouldProcessPayment && cart.paymentState.paymentSheetReady && (
        <PaymentPendingStatusBar />
      )}
    </>
  )
})
