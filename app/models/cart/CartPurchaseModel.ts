import { getType, toGenerator, types } from "mobx-state-tree"

import type { PaymentError } from "@/platform/payment/contract"
import { type ApiError, getApiError, type RequestConfig } from "@/services/api/ApiIndex"
import type { InitPurchaseDto } from "@/services/api/cart/initPurchase"
import type { CartTypeDto } from "@/services/api/cart/ReservationDto"
import { isRefused } from "@/services/api/isRefused"
import { assertUnreachable } from "@/utils/assertUnreachable"
import { delay } from "@/utils/delay"
import type { AnalyticsCart } from "@/utils/logger/analytics/getCheckoutParams"
import { logger } from "@/utils/logger/LoggerIndex"
import { Time } from "@/utils/Time"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { CurrencyModel } from "../value/CurrencyModel"
import { ANSWER_TIMEOUT, type Order, type OrderItem, type OrderReport } from "./OrderModel"
import {
  type PaymentIntentParams,
  PaymentIntentParamsModel,
  type PaymentIntentParamsSnapshot,
} from "./PaymentIntentParamsModel"
import { PaymentStateModel } from "./PaymentStateModel"

const POLL_INTERVAL = 2 * Time.SECOND
const POLL_TIME = 10 * Time.MINUTE

/** After such an answer, asking again is of no use. "rejected" may only mean too many requests. */
const isFinal = (result: { kind: string }) =>
  result.kind === "cancelled" || (result.kind !== "rejected" && isRefused(result))

export type CancelToken = RequestConfig["cancelToken"]
export type CartName = "TicketCart" | "MembershipCart"

const getCartTypeDto = (name: CartName): CartTypeDto => {
  switch (name) {
    case "TicketCart":
      return "ticket"
    case "MembershipCart":
      return "membership"
    default:
      return assertUnreachable(name)
  }
}

/** What the buyer has pressed for. */
type NewOrder = { purchase: InitPurchaseDto; hostName: string; items: OrderItem[] }

/**
 * How a checkout buys: it places an order and shows how that stands. What becomes of the order, also without a
 * checkout, is written in `OrderModel`.
 */
export const CartPurchaseModel = types
  .model({
    /** The route key of the checkout that owns the cart. */
    key: types.identifier,
    /** Without one, everything is free. */
    currency: types.maybeNull(CurrencyModel),
    /** The activity or membership type that sells. */
    meta: types.model({ hostKey: types.string }),
    checkoutCompleted: false,
    /** When the purchase starts by itself. */
    willAutoReserveTicketsAt: types.maybe(types.Date),
    paymentState: types.optional(PaymentStateModel, {}),
  })
  .volatile(status<"purchase", ApiError>("purchase"))
  .volatile(status<"payment", PaymentError>("payment"))
  .volatile(() => ({
    order: undefined as Order | undefined,
    paymentIntentParams: null as PaymentIntentParams | null,
    /** What the payment provider has reported, until it is known how the order stands. */
    unsettledError: undefined as PaymentError | undefined,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get cartTypeDto(): CartTypeDto {
      return getCartTypeDto(getType(self).name as CartName)
    },
    /** The reservation on the server. */
    get session():
      (Pick<Order, "cartCreatedAt" | "shouldCancel" | "status"> & { cartKey: string }) | undefined {
      const { order } = self
      const isHeld = order?.cartKey !== undefined && order.isOpen && order.state !== "charged"
      return isHeld ? (order as Order & { cartKey: string }) : undefined
    },
    /** The whole cart: `cartFactory` adds what analytics reads. */
    get analyticsCart(): AnalyticsCart {
      return self as unknown as AnalyticsCart
    },
    get isBuying(): boolean {
      return self.purchaseStatus === "pending" || self.purchaseStatus === "done"
    },
    /** The buyer has left the checkout while the payment was being confirmed. */
    get wasLeftWhilePaying(): boolean {
      return self.order !== undefined && !self.order.isWatched
    },
    get mayBePaid(): boolean {
      return self.order?.state === "paying" || self.order?.state === "unconfirmed"
    },
  }))
  .views((self) => ({
    get logPrefix(): string {
      return `Purchase with cart key: "${self.order?.cartKey}"`
    },
    /** The server has said no, and perhaps why. */
    get isTurnedDown(): boolean {
      const hasReason = self.purchaseError !== undefined || self.session?.status === "validationFailed"
      return self.purchaseStatus === "error" && hasReason
    },
    get isAwaitingPayment(): boolean {
      return self.purchaseStatus === "done" && self.session?.status === "awaitingPayment"
    },
    /** An order of the same thing that may still go through. */
    get unsettledOrder(): Order | undefined {
      const { cartStore } = self.rootStore
      const orders = cartStore.ordersOf({ type: self.cartTypeDto, hostKey: self.meta.hostKey })
      return orders.find((order) => order !== self.order && order.isInDoubt)
    },
  }))
  .views((self) => ({
    get isOrderedElsewhere(): boolean {
      return self.unsettledOrder !== undefined
    },
    /** Nobody knows yet whether a free order has gone through: this one, or the one that it waits for. */
    get isUnanswered(): boolean {
      const { cartStore } = self.rootStore
      const orders = cartStore.ordersBefore({ type: self.cartTypeDto, hostKey: self.meta.hostKey })
      return orders.some(({ isSought }) => isSought)
    },
    /** Leaving the checkout gives up something, or loses sight of a payment. */
    get isAtStake(): boolean {
      const isArmed = self.willAutoReserveTicketsAt !== undefined
      // Without an answer, the order goes on by itself.
      const isReserving = self.purchaseStatus === "pending" && self.order?.state !== "unanswered"
      return isArmed || isReserving || self.isAwaitingPayment || self.mayBePaid
    },
  }))
  .actions((self) => {
    let timer: ReturnType<typeof setTimeout> | undefined

    return {
      /** For each kind of cart to say what follows a completed checkout. */
      onCheckoutSuccess(): void {},
      setPaymentIntentParams(params: PaymentIntentParamsSnapshot) {
        self.paymentIntentParams = PaymentIntentParamsModel.create(params)
      },
      /** For the server to settle the order, and then for the buyer to pay. */
      startTimer(time: number, onEnd: () => void) {
        clearTimeout(timer)
        timer = setTimeout(onEnd, time)
      },
      stopTimer() {
        clearTimeout(timer)
      },
    }
  })
  .actions((self) => ({
    resetPaymentState() {
      self.stopTimer()
      self.paymentState = PaymentStateModel.create({})
    },
    completeCheckout() {
      self.checkoutCompleted = true
      self.onCheckoutSuccess()
      if (self.order?.cartKey) void logger.analytics.logPurchase(self.order.cartKey, self.analyticsCart)
      self.stopTimer()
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
    triggerPaymentTimeout() {
      self.purchaseStatus = "error"
      self.purchaseError = { code: "payment-timeout", metadata: null }
      self.resetPaymentState()
    },
    /** Forgets the purchase. What the buyer chose stays. */
    resetCheckout() {
      self.order = undefined
      self.willAutoReserveTicketsAt = undefined
      self.checkoutCompleted = false
      self.paymentIntentParams = null
      self.purchaseStatus = "idle"
      self.purchaseError = undefined
      self.resetPaymentState()
      self.paymentStatus = "idle"
      self.paymentError = undefined
      self.unsettledError = undefined
    },
  }))
  .actions((self) => ({
    /** What is sold out for this buyer may be held by an order that the server hasn't answered. */
    setPurchaseError(error?: ApiError) {
      const orders = self.rootStore.cartStore.ordersOf({ type: self.cartTypeDto, hostKey: self.meta.hostKey })
      const ticketTypeKey = error?.metadata?.ticketTypeKey
      const isHeldUnseen = orders.some(
        ({ isOutOfReach, items }) => isOutOfReach && items.some(({ key }) => key === ticketTypeKey),
      )
      const isTaken = error !== undefined && ["100", "101"].includes(error.code)
      self.purchaseError = isTaken && isHeldUnseen ? { ...error, code: "unanswered-order" } : error
    },
    /** The server gives nothing for this order any more. */
    endPurchase(reason: string, level?: "error") {
      if (self.purchaseStatus === "pending") self.purchaseErrorHandler(reason, level)
      else if (self.wasLeftWhilePaying) self.resetCheckout()
      else if (self.purchaseStatus === "done") self.triggerPaymentTimeout()
    },
  }))
  .actions((self) => ({
    /** Shows what the server says of an order. */
    followOrder(order: OrderReport) {
      const { reply, status } = order
      if (order !== self.order) {
        if (status === "completed") self.onCheckoutSuccess()
        return
      }
      switch (status) {
        case "awaitingPayment":
          if (self.purchaseStatus !== "pending") break
          logger.log(`${self.logPrefix}is awaiting payment`)
          if (reply?.paymentIntentParams) self.setPaymentIntentParams(reply.paymentIntentParams)
          self.purchaseStatus = "done"
          break
        case "completed":
          if (self.checkoutCompleted) {
            self.onCheckoutSuccess()
            break
          }
          logger.log(`${self.logPrefix}completed`)
          if (self.purchaseStatus === "done") self.paymentStatus = "done"
          self.purchaseStatus = "done"
          self.completeCheckout()
          break
        case "canceledByTimeout":
          self.endPurchase("canceled by timeout")
          break
        case "canceledByUser":
          self.endPurchase("canceled by user")
          break
        case "internalError":
          self.endPurchase("encountered internal error", "error")
          break
        case "validationFailed":
          if (reply?.error) self.setPurchaseError(reply.error)
          self.endPurchase("failed validation")
          break
      }
    },
    /** Its buyer hears elsewhere how the order ended. */
    forgetOrder(order: object) {
      if (order === self.order) self.resetCheckout()
    },
  }))
  .actions((self) => ({
    /** Gives up the order, unless it turns out to be paid for. */
    cancelPurchase: (): Promise<void> => self.order?.windUp() ?? Promise.resolve(),
    /** For whoever leaves the checkout. */
    cancelCurrentPurchase() {
      self.order?.leave()
      if (!self.mayBePaid) self.resetCheckout()
    },
    beforeDestroy() {
      self.stopTimer()
      self.order?.endConfirmation()
      self.order?.leave()
    },
  }))
  .actions((self) => ({
    /** Reserves what is ordered. */
    initPurchase: asyncAction(self, function* (purchase: InitPurchaseDto): Flow {
      const { order } = self
      if (!order) return
      const result = yield* toGenerator(order.send(purchase))
      // What is free may be the student's all the same.
      if (self.order !== order || !result || result.kind === "ok" || (order.isOpen && order.isFree)) return
      self.purchaseStatus = "error"
      self.setPurchaseError(getApiError(result))
      logger.apiError(result)
    }),
    /** Asks once how the order stands. */
    getCartStatus: asyncAction(self, function* (cancelToken: CancelToken): Flow {
      const { order } = self
      if (!order) return
      if (!order.cartKey) {
        yield order.look()
        if (order.state !== "unanswered" && self.purchaseStatus === "pending") self.purchaseErrorHandler()
        return
      }
      const result = yield* toGenerator(order.ask({ cancelToken, timeout: ANSWER_TIMEOUT }))
      if (self.order !== order || !result || result.kind === "ok" || !isFinal(result)) return
      self.purchaseStatus = "error"
      logger.apiError(result)
    }),
    stopPolling() {
      if (self.purchaseStatus !== "pending") return
      logger.error(new Error(`Poll cart status timout. Cart key: ${self.order?.cartKey}`))
      self.purchaseStatus = "error"
    },
    /** Begins anew. What came of the order before is settled first. */
    openOrder({ purchase, hostName, items }: NewOrder): Order {
      const { cartTypeDto: type, meta, rootStore } = self
      const order = rootStore.cartStore.addOrder({
        ...{ type, hostKey: meta.hostKey, hostName, items },
        isFree: purchase.payload.calculatedSum === 0,
      })
      order.prepare(self, JSON.stringify(purchase))
      self.order = order
      self.purchaseStatus = "pending"
      self.purchaseError = undefined
      self.willAutoReserveTicketsAt = undefined
      self.paymentIntentParams = null
      self.paymentStatus = "idle"
      self.paymentError = undefined
      void logger.analytics.logBeginCheckout(self.key, self.analyticsCart)
      return order
    },
    /** Shows an earlier order that stands for this one. */
    takeOver(order: Order) {
      self.order = order
      order.show(self)
      self.followOrder(order)
    },
  }))
  .actions((self) => ({
    /** Reserves after the pause, and follows the order until the server has settled it. */
    placeOrder: asyncAction(
      self,
      function* (newOrder: NewOrder, cancelToken: CancelToken, pause: number = 0): Flow {
        if (self.isBuying || self.isOrderedElsewhere) return

        const order = self.openOrder(newOrder)
        const isCurrent = () => self.order === order && self.purchaseStatus === "pending"
        try {
          const earlier = yield* toGenerator(order.settleEarlier())
          if (!isCurrent()) return
          // The student first hears of what they have got.
          if (earlier === "completed") return self.cancelCurrentPurchase()
          if (earlier === "unknown") return self.purchaseErrorHandler()
          if (earlier) return self.takeOver(earlier)

          if (pause > 0) yield delay(pause)
          if (order.isFree) yield order.countBefore()
          if (!isCurrent()) return
          yield self.initPurchase(newOrder.purchase)
          if (!isCurrent()) return

          if (order.cartKey) self.startTimer(POLL_TIME, self.stopPolling)
          while (isCurrent()) {
            yield delay(POLL_INTERVAL)
            if (isCurrent()) yield self.getCartStatus(cancelToken)
          }
        } catch (error) {
          logger.error(error)
          if (isCurrent()) self.purchaseStatus = "error"
        } finally {
          if (order.state === "prepared") order.leave()
        }
      },
    ),
  }))
