import { types } from "mobx-state-tree"

import type { PaymentError } from "@/platform/payment/contract"
import { logger } from "@/utils/logger/LoggerIndex"
import { Time } from "@/utils/Time"

import { status } from "../helpers/status"
import { CartReservationModel } from "./CartReservationModel"
import {
  type PaymentIntentParams,
  PaymentIntentParamsModel,
  type PaymentIntentParamsSnapshot,
} from "./PaymentIntentParamsModel"
import { type PaymentMethod, PaymentStateModel } from "./PaymentStateModel"

const PAYMENT_WINDOW = 5 * Time.MINUTE

/**
 * Adds the payment of a reservation. The payment sheet reports how it goes; what it says about a purchase that no
 * longer awaits its payment changes nothing.
 *
 * While a payment is being confirmed, and after one without an answer, nobody knows whether money has moved. So neither
 * the end of the payment window nor leaving the checkout cancels the purchase then: the outcome decides.
 */
export const CartPaymentModel = CartReservationModel.props({
  paymentState: types.optional(PaymentStateModel, {}),
})
  .volatile(status<"payment", PaymentError>("payment"))
  .volatile(() => ({
    paymentIntentParams: null as PaymentIntentParams | null,
    /** The buyer has left the checkout while the payment was being confirmed. */
    wasLeftWhilePaying: false,
    /** How that payment ended, until the buyer has heard of it. */
    leftPaymentOutcome: undefined as "done" | "error" | undefined,
    /** The last payment has failed, but neither the provider nor the server could tell how it stands. */
    isPaymentUnanswered: false,
  }))
  .views((self) => ({
    get isAwaitingPayment(): boolean {
      return self.purchaseStatus === "done" && self.session?.status === "awaitingPayment"
    },
    get mayBePaid(): boolean {
      return this.isAwaitingPayment && (self.paymentStatus === "pending" || self.isPaymentUnanswered)
    },
    /** Another checkout's payment for the same thing isn't settled yet: buying now could charge the buyer twice. */
    get isPaidElsewhere(): boolean {
      const carts = [...self.rootStore.cartStore.carts.values()]
      return carts.some(
        (other) =>
          other.key !== self.key &&
          other.cartTypeDto === self.cartTypeDto &&
          other.meta.hostKey === self.meta.hostKey &&
          other.mayBePaid,
      )
    },
    /** Leaving the checkout gives up something, or loses sight of a payment. */
    get isAtStake(): boolean {
      const isArmed = self.willAutoReserveTicketsAt !== undefined
      return isArmed || self.purchaseStatus === "pending" || this.isAwaitingPayment
    },
    isPaymentWindowOver(): boolean {
      const { paymentWillCancelAt } = self.paymentState
      return Boolean(paymentWillCancelAt && paymentWillCancelAt.getTime() <= Date.now())
    },
    get paymentErrorMessage(): string | undefined {
      return self.paymentError?.localizedMessage ?? self.paymentError?.message
    },
  }))
  .actions((self) => {
    let windowTimer: ReturnType<typeof setTimeout> | undefined

    return {
      /** For each kind of cart to say what follows a completed checkout. */
      onCheckoutSuccess(): void {},
      /** For the whole cart, to find out how a payment stands that didn't report success, or nothing at all. */
      settlePayment(_error?: PaymentError): Promise<void> {
        return Promise.resolve()
      },
      setPaymentIntentParams(params: PaymentIntentParamsSnapshot) {
        self.paymentIntentParams = PaymentIntentParamsModel.create(params)
      },
      startPaymentWindow(onEnd: () => void) {
        clearTimeout(windowTimer)
        windowTimer = setTimeout(onEnd, PAYMENT_WINDOW)
        self.paymentState.paymentWillCancelAt = new Date(Date.now() + PAYMENT_WINDOW)
      },
      stopPaymentWindow() {
        clearTimeout(windowTimer)
      },
    }
  })
  .actions((self) => ({
    beforeDestroy() {
      self.stopPaymentWindow()
      self.purchaseRun?.end()
    },
    resetPaymentState() {
      self.stopPaymentWindow()
      self.paymentState = PaymentStateModel.create({})
    },
    completeCheckout() {
      self.checkoutCompleted = true
      self.onCheckoutSuccess()
      if (self.session) void logger.analytics.logPurchase(self.session.cartKey, self.analyticsCart)
      self.session = undefined
      self.stopPaymentWindow()
    },
  }))
  .actions((self) => ({
    triggerPaymentTimeout() {
      self.purchaseStatus = "error"
      self.purchaseError = { code: "payment-timeout", metadata: null }
      self.resetPaymentState()
    },
    /** Forgets the purchase. What the buyer chose stays. */
    resetCheckout() {
      self.purchaseRun?.end()
      self.session = undefined
      self.willAutoReserveTicketsAt = undefined
      self.checkoutCompleted = false
      self.paymentIntentParams = null
      self.wasLeftWhilePaying = false
      self.isPaymentUnanswered = false
      self.purchaseStatus = "idle"
      self.purchaseError = undefined
      self.resetPaymentState()
      self.paymentStatus = "idle"
      self.paymentError = undefined
    },
  }))
  .actions((self) => ({
    setPaymentPending() {
      if (!self.isAwaitingPayment) return
      self.paymentStatus = "pending"
      self.paymentError = undefined
      self.isPaymentUnanswered = false
    },
  }))
  .actions((self) => ({
    /** The buyer can't try an unanswered payment again: the server has to tell how it stands. */
    awaitOutcome() {
      const { paymentError } = self
      if (self.paymentStatus === "pending" || !paymentError) return
      self.setPaymentPending()
      void self.settlePayment(paymentError)
    },
  }))
  .actions((self) => ({
    /** For whoever leaves the checkout. */
    cancelCurrentPurchase() {
      if (self.mayBePaid) {
        self.wasLeftWhilePaying = true
        self.awaitOutcome()
        return
      }
      const { reservationDto, reservedQuantities } = self
      void self.cancelPurchase()
      if (reservationDto && reservedQuantities && self.cancellation)
        self.leaveReservation(reservationDto, reservedQuantities, self.cancellation.answer)
      self.resetCheckout()
    },
    endPaymentWindow() {
      if (self.isAwaitingPayment && self.paymentStatus === "pending") return void self.settlePayment()
      if (self.mayBePaid) return self.awaitOutcome()
      self.triggerPaymentTimeout()
      void self.cancelPurchase()
    },
    /** The payment sheet forgets what was chosen before, which mustn't be shown as what will be charged. */
    setPaymentPreparing() {
      self.paymentState.paymentSheetReady = false
      self.paymentState.paymentMethod = undefined
    },
    setPaymentMethod(paymentMethod?: PaymentMethod | null) {
      if (!self.isAwaitingPayment) return
      if (paymentMethod) logger.log(`Update payment method; card ending with ${paymentMethod.label}`)
      self.paymentState.paymentSheetReady = true
      self.paymentState.paymentMethod = paymentMethod ?? undefined
    },
    setPaymentCompleted() {
      if (!self.isAwaitingPayment) return
      self.paymentStatus = "done"
      if (self.wasLeftWhilePaying) self.leftPaymentOutcome = "done"
      self.completeCheckout()
    },
  }))
  .actions((self) => ({
    /** The payment sheet is ready. Whoever returns to it gets no new payment window. */
    setAwaitingPayment(paymentMethod?: PaymentMethod | null) {
      if (!self.isAwaitingPayment) return
      self.setPaymentMethod(paymentMethod)
      if (!self.paymentState.paymentWillCancelAt) self.startPaymentWindow(self.endPaymentWindow)
    },
    setPaymentError(error: PaymentError) {
      if (!self.isAwaitingPayment) return
      const { code, message, localizedMessage } = error
      self.paymentStatus = "error"
      self.paymentError = { code, message, localizedMessage }
      const record = JSON.stringify(self.paymentError, null, 2)
      if (error.isCancellation) logger.log(message)
      else logger.error(new Error(record), `Stripe error: ${code} ${message}`)

      if (self.isPaymentWindowOver()) self.endPaymentWindow()
    },
    forgetLeftPaymentOutcome() {
      self.leftPaymentOutcome = undefined
    },
  }))
