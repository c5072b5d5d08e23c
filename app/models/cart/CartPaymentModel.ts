import type { PaymentError } from "@/platform/payment/contract"
import { logger } from "@/utils/logger/LoggerIndex"
import { Time } from "@/utils/Time"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { CartPurchaseModel } from "./CartPurchaseModel"
import type { PaymentMethod } from "./PaymentStateModel"

const PAYMENT_WINDOW = 5 * Time.MINUTE

/** Adds the payment of an order. The payment sheet reports how it goes. */
export const CartPaymentModel = CartPurchaseModel.views((self) => ({
  get paymentErrorMessage(): string | undefined {
    return self.paymentError?.localizedMessage ?? self.paymentError?.message
  },
  isPaymentWindowOver(): boolean {
    const { paymentWillCancelAt } = self.paymentState
    return Boolean(paymentWillCancelAt && paymentWillCancelAt.getTime() <= Date.now())
  },
}))
  .actions((self) => ({
    /** Gives up the reservation, unless it turns out to be paid for. */
    endPaymentWindow() {
      if (self.mayBePaid) {
        self.paymentStatus = "pending"
        self.paymentError = undefined
      } else self.triggerPaymentTimeout()
      void self.cancelPurchase()
    },
    /** The buyer tries again. */
    forgetPaymentError() {
      self.paymentStatus = "idle"
      self.paymentError = undefined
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
    setPaymentPending() {
      if (!self.isAwaitingPayment) return
      self.order?.startPayment()
      self.unsettledError = undefined
      self.paymentStatus = "pending"
      self.paymentError = undefined
    },
    setPaymentCompleted() {
      self.order?.charge()
    },
  }))
  .actions((self) => ({
    /** The payment sheet is ready. Whoever returns to it gets no new payment window. */
    setAwaitingPayment(paymentMethod?: PaymentMethod | null) {
      if (!self.isAwaitingPayment) return
      self.setPaymentMethod(paymentMethod)
      if (self.paymentState.paymentWillCancelAt) return
      self.startTimer(PAYMENT_WINDOW, self.endPaymentWindow)
      self.paymentState.paymentWillCancelAt = new Date(Date.now() + PAYMENT_WINDOW)
    },
    setPaymentError({ code, message, localizedMessage, isCancellation }: PaymentError) {
      if (!self.isAwaitingPayment) return
      self.paymentStatus = "error"
      self.paymentError = { code, message, localizedMessage }
      const record = JSON.stringify(self.paymentError, null, 2)
      if (isCancellation) logger.log(message)
      else logger.error(new Error(record), `Stripe error: ${code} ${message}`)
      if (self.isPaymentWindowOver()) self.endPaymentWindow()
    },
  }))
  .actions((self) => ({
    /**
     * After a payment that didn't report success. Its answer may have been lost on the way, so the server tells whether
     * the buyer has paid all the same. As long as it can't, it is asked again, and a buyer who is still there may try again.
     */
    settlePayment: asyncAction(self, function* (error: PaymentError): Flow {
      const { order } = self
      self.unsettledError = error
      order?.endConfirmation(error)
      if (!order || order.isEnding) return

      // Whoever has left and come back has set off a question already.
      if (order.latestStep) yield order.latestStep
      if (self.mayBePaid) yield order.settle(() => !order.isEnding)
      if (self.order !== order || order.isEnding || !order.isOpen) return
      self.unsettledError = undefined
      self.setPaymentError(error)
      void order.settleForGood()
    }),
  }))
  .actions((self) => ({
    /** The buyer has come to the purchase, perhaps back to one that was left. */
    openPurchase() {
      self.order?.show(self, !self.isPaymentWindowOver())
      if (self.unsettledError) void self.settlePayment(self.unsettledError)
    },
  }))
