/*
 * Shows the time left to pay, with instructions that depend on whether a method is chosen. Once
 * the window is over for a payment that may have gone through, a note replaces the countdown.
 */
import { observer } from "mobx-react-lite"

import { StatusBar } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { useCountdown } from "@/hooks/countdown/useCountdown"

/**
 * Only its length counts: cutting three characters turns "00:04:59" into "04:59", which relies on
 * less than an hour being left.
 */
const HOURS = "00:"

/** Counts down the time that is left to pay. */
export const PaymentPendingStatusBar = observer(() => {
  const { cart, checkoutScreenTx } = useCart()
  const { paymentMethod, paymentWillCancelAt } = cart.paymentState
  const countdown = useCountdown(paymentWillCancelAt, null, { minFrequency: "seconds", removeSpaces: true })
  if (cart.mayBePaid && cart.isPaymentWindowOver())
    return <StatusBar role="status" tx="checkout.unsettled-payment:info-text" />

  const tx = paymentMethod
    ? checkoutScreenTx.paymentInstructionsWithPaymentDetails
    : checkoutScreenTx.paymentInstructions
  const txOptions = { count: cart.totalNumberOfEntries, timeRemaining: countdown.slice(HOURS.length) }
  return <StatusBar role="timer" tx={tx} txOptions={txOptions} />
})
