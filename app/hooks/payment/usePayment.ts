/*
 * Readies the payment sheet once the cart has payment parameters and the screen is in focus, then
 * returns two actions: one lets the buyer choose how to pay, the other confirms the payment. Both
 * need a sheet prepared for the same secrets and prepare it again if it is not. What the sheet
 * answers is written to the cart after a check that the cart still belongs to the purchase that
 * asked.
 */
import { useIsFocused } from "@react-navigation/native"
import { isAlive } from "mobx-state-tree"
import { useEffect, useRef } from "react"

import type { Cart, PaymentIntentParams } from "@/models/ModelsIndex"
import type { PaymentError, PaymentSecrets } from "@/platform/payment/contract"
import { getMissingAnswer } from "@/platform/payment/getMissingAnswer"
import { paymentSheet } from "@/platform/payment/paymentSheet"
import { logger } from "@/utils/logger/LoggerIndex"
import { useEvent } from "@/utils/useEvent"

const getSecrets = (params: PaymentIntentParams): PaymentSecrets => ({
  customerId: params.stripeCustomerId,
  customerEphemeralKey: params.stripeCustomerEphemeralKey,
  clientSecret: params.paymentIntentClientSecret,
})

/** Runs the payment provider's sheet for a cart that awaits its payment. */
export const usePayment = (cart: Cart) => {
  const { paymentIntentParams } = cart
  const isFocused = useIsFocused()
  // A ref, unlike state, changes at once, so a second tap is refused before the next render, and
  // the cleanup on unmount reads the present value.
  const isChoosing = useRef(false)

  /** The sheet answers late: by then the buyer may have signed out, or started another purchase. */
  const isCurrent = () => isAlive(cart) && cart.paymentIntentParams === paymentIntentParams

  /** There is one sheet: a checkout that was open above this one may have taken it over. */
  const isPrepared = (params: PaymentIntentParams) =>
    cart.paymentState.paymentSheetReady && paymentSheet.isPreparedFor(getSecrets(params))

  const prepare = async (params: PaymentIntentParams) => {
    const secrets = getSecrets(params)
    logger.log("Initializing payment sheet", {
      customerId: secrets.customerId,
      customerEphemeralKeySecretPresent: Boolean(secrets.customerEphemeralKey),
      paymentIntentClientSecretPresent: Boolean(secrets.clientSecret),
    })
    cart.setPaymentPreparing()
    try {
      const { error, option } = await paymentSheet.prepare(secrets)
      if (!isCurrent()) return
      if (error) cart.setPaymentError(error)
      cart.setAwaitingPayment(option)
    } catch (error) {
      if (isCurrent()) cart.setPaymentError(error as PaymentError)
    }
  }

  const prepareAgain = (params: PaymentIntentParams) => {
    cart.forgetPaymentError()
    return prepare(params)
  }

  const start = useEvent((params: PaymentIntentParams) => {
    // Preparing it anew would forget a card that the buyer has typed in.
    if (cart.paymentStatus !== "pending" && !isPrepared(params)) void prepare(params)
  })
  useEffect(() => {
    if (paymentIntentParams && isFocused) start(paymentIntentParams)
  }, [paymentIntentParams, isFocused, start])

  useEffect(
    () => () => {
      // Unmounting amid a choice takes the open sheet away with the screen.
      if (isChoosing.current) paymentSheet.close?.()
    },
    [],
  )

  return {
    choosePaymentOption: async () => {
      if (!paymentIntentParams || isChoosing.current) return
      isChoosing.current = true
      try {
        if (!isPrepared(paymentIntentParams)) await prepareAgain(paymentIntentParams)
        // prepare catches its own failures, so success shows in isPrepared and not in a rejection.
        // isCurrent goes first because isPrepared reads the cart, which may be dead by now.
        if (!isCurrent() || !isPrepared(paymentIntentParams)) return
        logger.log("Present payment sheet")
        const { error, option } = await paymentSheet.choose()
        if (!isCurrent()) return
        if (error) cart.setPaymentError(error)
        else cart.setPaymentMethod(option)
      } catch (error) {
        if (isCurrent()) cart.setPaymentError(error as PaymentError)
      } finally {
        // Runs after the early returns too; otherwise the buyer could not open the sheet a second
        // time.
        isChoosing.current = false
      }
    },
    confirmPayment: async () => {
      if (!paymentIntentParams || cart.paymentStatus === "pending") return
      // The buyer first sees what would be charged now.
      if (!isPrepared(paymentIntentParams)) return prepareAgain(paymentIntentParams)
      logger.log("Confirm payment")
      // Taken before the wait: the cart may no longer be alive afterwards, yet its order must
      // still hear how the payment ended.
      const { order } = cart
      cart.setPaymentPending()
      try {
        const { error } = await paymentSheet.confirm(getSecrets(paymentIntentParams), () => order?.charge())
        if (!isCurrent()) {
          // The money may be gone, whatever has become of the purchase.
          if (error) order?.endConfirmation(error)
          else order?.charge()
        } else if (error) await cart.settlePayment(error)
        else cart.setPaymentCompleted()
      } catch (error) {
        // A throw leaves open whether the payment went through, so it is handled as a missing
        // answer and not as a plain refusal. The later message key replaces one from
        // getMissingAnswer.
        const missingAnswer = { ...getMissingAnswer(), message: (error as Error).message }
        if (isCurrent()) await cart.settlePayment(missingAnswer)
        else order?.endConfirmation(missingAnswer)
      }
    },
  }
}
