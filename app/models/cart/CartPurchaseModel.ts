import { toGenerator } from "mobx-state-tree"

import type { PaymentError } from "@/platform/payment/contract"
import { getApiError, type RequestConfig } from "@/services/api/ApiIndex"
import { cancelPurchase } from "@/services/api/cart/cancelPurchase"
import { getCartStatus } from "@/services/api/cart/getCartStatus"
import type { InitPurchaseDto } from "@/services/api/cart/initPurchase"
import { isRefused } from "@/services/api/isRefused"
import { appRun } from "@/platform/appRun/appRun"
import { delay } from "@/utils/delay"
import { logger } from "@/utils/logger/LoggerIndex"
import { Time } from "@/utils/Time"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { isAccepted } from "../helpers/isAccepted"
import { CartPaymentModel } from "./CartPaymentModel"
import { CartSessionModel } from "./CartSessionModel"
import type { CartStatus } from "./CartStatusModel"
import type { OrderSender, Quantities } from "./createOrderSender"
import { createPurchaseRun } from "./createPurchaseRun"
import { isGivenBack } from "./isGivenBack"

const POLL_INTERVAL = 2 * Time.SECOND
const POLL_TIME = 10 * Time.MINUTE
const REQUEST_TIMEOUT = 5 * Time.MINUTE
const PAYMENT_CHECK_TIMEOUT = 10 * Time.SECOND
const PAYMENT_CHECK_INTERVAL = 5 * Time.SECOND

/** After such an answer, asking again is of no use. "rejected" may only mean too many requests. */
const isFinal = (result: { kind: string }) =>
  result.kind === "cancelled" || (result.kind !== "rejected" && isRefused(result))

export type CancelToken = RequestConfig["cancelToken"]
type StatusResult = Awaited<ReturnType<ReturnType<typeof getCartStatus>>>
type StatusReply = Extract<StatusResult, { kind: "ok" }>

/** Adds the purchase: reserving on the server, and asking until it has settled the reservation. */
export const CartPurchaseModel = CartPaymentModel.actions((self) => ({
  /** For the whole cart, to hold on to what is being bought. */
  keepOrder(): void {},
  /** For the whole cart, to send what is being bought. */
  sendOrder: (_order: InitPurchaseDto): ReturnType<OrderSender["send"]> => {
    throw new Error("Only a whole cart can order")
  },
  /** For the whole cart: the student has got this much. */
  receiveOrder(_quantities: Quantities): void {},
  /** The server has given back what wasn't paid for. */
  endUnpaidPurchase() {
    self.session = undefined
    if (self.wasLeftWhilePaying) {
      self.cancelCurrentPurchase()
      self.leftPaymentOutcome = "error"
    } else self.triggerPaymentTimeout()
  },
  /** Ends the purchase as failed. */
  purchaseErrorHandler(reason?: string, level: "warning" | "error" = "warning") {
    if (reason) {
      const text = `${self.logPrefix}${reason}`
      if (level === "error") logger.error(new Error(text))
      else logger.warn(text)
    }
    self.purchaseStatus = "error"
  },
}))
  .actions((self) => ({
    applyCartStatus({ cartStatus, error, paymentIntentParams }: StatusReply) {
      if (!self.session) return
      const fail = (reason: string, level?: "error") => {
        self.purchaseErrorHandler(reason, level)
        self.session = undefined
      }

      self.session.status = cartStatus as CartStatus
      switch (self.session.status) {
        case "awaitingPayment":
          logger.log(`${self.logPrefix}is awaiting payment`)
          if (paymentIntentParams) self.setPaymentIntentParams(paymentIntentParams)
          self.purchaseStatus = "done"
          break
        case "completed":
          logger.log(`${self.logPrefix}completed`)
          self.purchaseStatus = "done"
          self.completeCheckout()
          break
        case "canceledByTimeout":
          fail("canceled by timeout")
          break
        case "canceledByUser":
          fail("canceled by user")
          break
        case "internalError":
          fail("encountered internal error", "error")
          break
        case "validationFailed":
          // The session stays: the checkout tells by it what went wrong.
          if (error) self.purchaseError = error
          self.purchaseErrorHandler("failed validation")
          break
      }
    },
  }))
  .actions((self) => ({
    /** Reserves. The request isn't broken off, since only its answer tells which reservation to cancel. */
    initPurchase: asyncAction(self, function* (purchase: InitPurchaseDto): Flow {
      const run = self.purchaseRun
      self.purchaseError = undefined
      try {
        const request = self.env.api.call(self.sendOrder(purchase), { timeout: REQUEST_TIMEOUT })
        const result = yield* toGenerator(request)
        if (run?.isOver) {
          if (result.kind !== "ok") return
          const { cartKey, quantities } = result
          if (!cartKey) return self.onCheckoutSuccess()
          const reservation = { cartKey, type: purchase.type }
          const isCancelled = isAccepted(self.env, cancelPurchase(reservation))
          self.leaveReservation(reservation, quantities, isCancelled)
          yield isCancelled
        } else if (result.kind === "ok") {
          const { cartKey, quantities } = result
          if (!cartKey) return self.receiveOrder(quantities)
          self.reservedQuantities = quantities
          self.session = CartSessionModel.create({
            cartKey,
            cartCreatedAt: Date.now(),
            runId: appRun.id,
            status: "initiated",
          })
        } else {
          self.purchaseStatus = "error"
          self.purchaseError = getApiError(result)
          logger.apiError(result)
        }
      } catch (error) {
        logger.error(error)
        if (!run?.isOver) self.purchaseStatus = "error"
      }
    }),
    /** Asks how the reservation stands. Nothing if it has been given up before the answer came. */
    askCartStatus: asyncAction(self, function* (cancelToken: CancelToken): Flow<StatusResult | undefined> {
      const { purchaseRun: run, reservationDto } = self
      if (!reservationDto) return undefined

      const config = { cancelToken, timeout: REQUEST_TIMEOUT }
      const result = yield* toGenerator(self.env.api.call(getCartStatus(reservationDto), config))
      if (run?.isOver || self.session?.cartKey !== reservationDto.cartKey) return undefined
      return result
    }),
    failStatus(result: StatusResult) {
      self.purchaseStatus = "error"
      logger.apiError(result)
    },
  }))
  .actions((self) => ({
    getCartStatus: asyncAction(self, function* (cancelToken: CancelToken): Flow {
      const run = self.purchaseRun
      try {
        const result = yield* toGenerator(self.askCartStatus(cancelToken))
        if (result?.kind === "ok") self.applyCartStatus(result)
        else if (result && isFinal(result)) self.failStatus(result)
      } catch (error) {
        logger.error(error)
        if (!run?.isOver) self.purchaseErrorHandler()
      }
    }),
    /**
     * After a payment that didn't report success. Its answer may have been lost on the way, so the server tells
     * whether the buyer has paid all the same, or has nothing left to pay for. As long as it can't be asked, a buyer who
     * could try again hears of the failure; for the others, the question is repeated. So it is while the provider hasn't
     * told anything either, whose answer still counts.
     */
    settlePayment: asyncAction(self, function* (error?: PaymentError): Flow {
      const { reservationDto } = self
      if (!reservationDto) return
      const isCurrent = () => self.session?.cartKey === reservationDto.cartKey

      while (isCurrent()) {
        const request = self.env.api.call(getCartStatus(reservationDto), { timeout: PAYMENT_CHECK_TIMEOUT })
        const result = yield* toGenerator(request)
        if (!isCurrent()) return
        const cartStatus = result.kind === "ok" ? result.cartStatus : undefined
        if (cartStatus === "completed") return self.setPaymentCompleted()

        const hasEnded = isGivenBack(result)
        const isAnswered = hasEnded || cartStatus !== undefined
        if (error && !self.wasLeftWhilePaying && (isAnswered || !self.isPaymentWindowOver())) {
          self.isPaymentUnanswered = !isAnswered
          self.setPaymentError(error)
          if (hasEnded && self.isAwaitingPayment) self.endUnpaidPurchase()
          return
        }
        // The server refuses to cancel what has been paid for in the meantime.
        if (hasEnded || (error && isAnswered && (yield self.cancelPurchase())))
          return self.endUnpaidPurchase()
        yield delay(PAYMENT_CHECK_INTERVAL)
      }
    }),
    stopPolling() {
      logger.error(new Error(`Poll cart status timout. Cart key: ${self.session?.cartKey}`))
      self.purchaseRun?.end()
      self.purchaseStatus = "error"
    },
    /**
     * Settles what an earlier, interrupted try has reserved, so that nobody buys twice. Tells whether there is
     * nothing left of it: else the purchase goes on with it, or has failed.
     */
    settleEarlierReservation: asyncAction(
      self,
      function* (isSameOrder: boolean, cancelToken: CancelToken): Flow<boolean> {
        const run = self.purchaseRun
        if (self.cancellation) yield self.cancelPurchase()
        if (!self.session || self.session.status === "validationFailed") return true

        const reply = yield* toGenerator(self.askCartStatus(cancelToken))
        if (!reply) return false
        if (isGivenBack(reply)) {
          self.session = undefined
          return true
        }
        if (reply.kind !== "ok") {
          self.failStatus(reply)
          return false
        }

        const { cartStatus } = reply
        if (cartStatus === "completed" || (cartStatus === "awaitingPayment" && isSameOrder)) {
          self.applyCartStatus(reply)
          return false
        }
        const isCancelled = yield* toGenerator(self.cancelPurchase())
        if (!isCancelled && !run?.isOver) self.purchaseStatus = "error"
        return Boolean(isCancelled)
      },
    ),
  }))
  .actions((self) => {
    let reservedOrder: string | undefined

    return {
      /** Reserves after the delay, and follows the reservation until the server has settled it. */
      runPurchase: asyncAction(
        self,
        function* (purchase: InitPurchaseDto, cancelToken: CancelToken, delay: number = 0): Flow {
          if (self.purchaseStatus === "pending" || self.purchaseStatus === "done" || self.isPaidElsewhere)
            return

          const run = createPurchaseRun()
          self.purchaseRun = run
          self.keepOrder()
          self.purchaseStatus = "pending"
          self.purchaseError = undefined
          self.willAutoReserveTicketsAt = undefined
          self.paymentIntentParams = null
          self.paymentStatus = "idle"
          self.paymentError = undefined
          void logger.analytics.logBeginCheckout(self.key, self.analyticsCart)

          try {
            const order = JSON.stringify(purchase)
            const isSameOrder = order === reservedOrder
            const isFree = yield* toGenerator(self.settleEarlierReservation(isSameOrder, cancelToken))
            if (run.isOver || !isFree) return

            if (delay > 0) yield run.wait(delay)
            if (run.isOver) return
            reservedOrder = order
            self.reserving = self.initPurchase(purchase)
            self.rootStore.cartStore.orderSenderOf(self.meta.hostKey).follow(self.reserving)
            yield self.reserving

            run.limit(POLL_TIME, () => self.stopPolling())
            while (!run.isOver && self.purchaseStatus === "pending" && self.session) {
              yield run.wait(POLL_INTERVAL)
              if (!run.isOver) yield self.getCartStatus(cancelToken)
            }
          } catch (error) {
            logger.error(error)
            if (!run.isOver) self.purchaseStatus = "error"
          } finally {
            run.end()
            if (self.purchaseRun === run) self.purchaseRun = undefined
          }
        },
      ),
    }
  })
