import { when } from "mobx"
import {
  type Instance,
  isAlive,
  type IStateTreeNode,
  type SnapshotIn,
  toGenerator,
  types,
} from "mobx-state-tree"

import { appRun } from "@/platform/appRun/appRun"
import type { RequestConfig } from "@/services/api/ApiIndex"
import { cancelPurchase } from "@/services/api/cart/cancelPurchase"
import { countOrdered } from "@/services/api/cart/countOrdered"
import { getCartStatus } from "@/services/api/cart/getCartStatus"
import { initPurchase, type InitPurchaseDto } from "@/services/api/cart/initPurchase"
import type { CartTypeDto, ReservationDto } from "@/services/api/cart/ReservationDto"
import { isRefused } from "@/services/api/isRefused"
import { mayBeDone } from "@/services/api/mayBeDone"
import { delay } from "@/utils/delay"
import { logger } from "@/utils/logger/LoggerIndex"
import { Time } from "@/utils/Time"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { isAccepted } from "../helpers/isAccepted"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { type CartStatus, CartStatusModel } from "./CartStatusModel"

/**
 * | An order is | as long as                 | To settle it, the app         | The next order of the same thing    |
 * | ----------- | -------------------------- | ----------------------------- | ----------------------------------- |
 * | prepared    | it hasn't been sent        | forgets it                    | goes out                            |
 * | sent        | the app has no key for it  | free: looks for what it gives | waits until it's found or too late  |
 * |             |                            | paid: lets its time run out   | goes out: nobody can pay for it     |
 * | reserved    | the server holds it        | cancels it                    | goes out after that, or is this one |
 * | paying      | money may have moved       | asks; cancels what is unpaid  | isn't possible                      |
 * | completed   | its buyer doesn't know yet | tells them                    | goes out after that, or is this one |
 * | unpaid      | its buyer doesn't know yet | tells them                    | goes out                            |
 * | over        | nothing is left to do      |                               | goes out                            |
 *
 * The next order is this one only if it is the very same, in the same run of the app.
 */
const OrderStateModel = types.enumeration("OrderState", [
  "prepared",
  "sent",
  "reserved",
  "paying",
  "completed",
  "unpaid",
  "over",
])

const CHECK_INTERVAL = 5 * Time.SECOND
const LOOK_INTERVAL = 2 * Time.SECOND
const CHECK_TIMEOUT = 10 * Time.SECOND
const REQUEST_TIMEOUT = 5 * Time.MINUTE
/** By then, the server has given up what nobody has paid for. */
const RESERVATION_TIME = 30 * Time.MINUTE
/** What is free and can't be found by then has never arrived. A busy shop takes up to half as long. */
export const ARRIVAL_TIME = 2 * Time.MINUTE

const GIVEN_BACK = ["canceledByUser", "canceledByTimeout", "internalError", "validationFailed"]

type StatusResult = Awaited<ReturnType<ReturnType<typeof getCartStatus>>>
type StatusReply = Extract<StatusResult, { kind: "ok" }>
type InitResult = Awaited<ReturnType<ReturnType<typeof initPurchase>>>

/** `name` is what the student reads. */
const OrderItemModel = types.model("OrderItem", {
  key: types.string,
  name: types.string,
  count: types.number,
})
export type OrderItem = SnapshotIn<typeof OrderItemModel>

/** The cart that has ordered. It hears of each word of the server. */
type Checkout = IStateTreeNode & { followOrder(order: OrderReport): void; forgetOrder(order: object): void }
export type OrderReport = { status: CartStatus; reply?: StatusReply }

type Memory = {
  checkout?: Checkout
  /** What is sent. An order with the same text is the very same. */
  text?: string
  reply?: StatusReply
  sending?: Promise<unknown>
  latestQuestion?: Promise<void>
}

/**
 * One order, from before it is sent until the server has settled it and its buyer has heard how. It outlives its
 * checkout, a restart of the app and a sign-out. While its buyer isn't signed in, it waits.
 */
export const OrderModel = types
  .model("Order", {
    key: types.identifier,
    /** The student, as the identity provider names them. */
    buyer: types.maybe(types.string),
    type: types.enumeration<CartTypeDto>(["ticket", "membership"]),
    /** The activity or membership type that sells. */
    hostKey: types.string,
    hostName: types.string,
    items: types.array(OrderItemModel),
    isFree: types.boolean,
    /** How many of the items the student had before. */
    heldBefore: 0,
    state: types.optional(OrderStateModel, "prepared"),
    /** The server's name for it. */
    cartKey: types.maybe(types.string),
    /** When it was sent, and then when the server had answered. */
    cartCreatedAt: types.Date,
    /** The server's last word. */
    status: types.optional(CartStatusModel, "idle"),
    /** The run of the app that has ordered. */
    runId: types.string,
  })
  .volatile((): Memory => ({
    checkout: undefined,
    text: undefined,
    reply: undefined,
    sending: undefined,
    latestQuestion: undefined,
  }))
  .volatile(() => ({
    /** Its buyer sees the checkout, and so hears of everything at once. */
    isWatched: false,
    /** Its buyer can't go on with it any more. */
    isEnding: false,
    /** The payment provider may still take the money. */
    isConfirming: false,
    isWindingUp: false,
    hasTriedToCancel: false,
    /** It can't be told what the student has got. */
    isHeldUp: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get isOpen(): boolean {
      return ["prepared", "sent", "reserved", "paying"].includes(self.state)
    },
    /** It has ended out of its buyer's sight. */
    get hasNews(): boolean {
      return self.state === "completed" || self.state === "unpaid"
    },
    /** The server holds it back from others, or is about to. */
    get isHeld(): boolean {
      return self.state === "reserved" || self.sending !== undefined
    },
    /** Another browser tab may still be buying. */
    get isElsewhere(): boolean {
      return self.runId !== appRun.id && !self.isEnding
    },
    /** Carts go with a sign-out. */
    get liveCheckout(): Checkout | undefined {
      return self.checkout && isAlive(self.checkout) ? self.checkout : undefined
    },
    /** To anybody else, the server knows no such order. */
    get isBuyerHere(): boolean {
      return self.rootStore.authService.userId === self.buyer
    },
    get isAwaitingPayment(): boolean {
      return self.state === "reserved" && self.status === "awaitingPayment"
    },
    /** The server may hold it, but can't be asked for it. As nobody can pay for it, it only keeps others waiting. */
    get isOutOfReach(): boolean {
      return self.state === "sent" && !self.isFree
    },
    /** The server may still hold the reservation. */
    get shouldCancel(): boolean {
      return Date.now() < self.cartCreatedAt.getTime() + RESERVATION_TIME
    },
    /** It may still be on its way through the shop. */
    get mayArrive(): boolean {
      return Date.now() < self.cartCreatedAt.getTime() + ARRIVAL_TIME
    },
    get reservation(): ReservationDto {
      return { cartKey: self.cartKey ?? "", type: self.type }
    },
  }))
  .actions((self) => ({
    /** The server's word, until one has settled the order. Whoever watches the checkout hears of it there. */
    setStatus(status: CartStatus, reply?: StatusReply) {
      const { isWatched, state } = self
      if (!self.isOpen) return
      self.status = status
      self.reply = reply
      if (status === "completed") self.state = isWatched ? "over" : "completed"
      // The checkout tells by the reservation what went wrong.
      else if (status === "validationFailed" && isWatched) self.state = "reserved"
      else if (GIVEN_BACK.includes(status)) self.state = state === "paying" && !isWatched ? "unpaid" : "over"
      else if (!self.isConfirming && !self.isEnding) self.state = "reserved"
      if (self.liveCheckout) self.liveCheckout.followOrder(self)
      else if (status === "completed") self.rootStore.cartStore.loadBought(self)
    },
    /** Its buyer has heard how it ended. */
    hear() {
      if (self.isOpen) return
      self.state = "over"
      self.liveCheckout?.forgetOrder(self)
    },
  }))
  .actions((self) => {
    /** How many of the items the student has; nothing if that can't be read. */
    const count = async (): Promise<number | undefined> => {
      const result = await self.env.api.call(countOrdered(self), { timeout: CHECK_TIMEOUT })
      if (!self.isBuyerHere) return undefined
      if (result.kind === "not-found") return 0
      return result.kind === "ok" ? result.count : undefined
    }
    const orderedCount = () => self.items.reduce((sum, item) => sum + item.count, 0)

    return {
      /** Notes what the student has before a free order, which couldn't be told from it if its answer got lost. */
      countBefore: asyncAction(self, function* (): Flow {
        while (self.state === "prepared") {
          const held = yield* toGenerator(count())
          self.isHeldUp = held === undefined
          if (held !== undefined) {
            self.heldBefore = held
            return
          }
          yield delay(LOOK_INTERVAL)
        }
      }),
      /** Looks for a free order without an answer among what the student has. Tells whether that could be read. */
      look: asyncAction(self, function* (): Flow<boolean> {
        const held = yield* toGenerator(count())
        self.isHeldUp = held === undefined
        if (held !== undefined && held >= self.heldBefore + orderedCount()) self.setStatus("completed")
        return held !== undefined
      }),
      /** Has the server reserve. The request isn't broken off, since only its answer gives the order a name. */
      send: asyncAction(self, function* (purchase: InitPurchaseDto): Flow<InitResult> {
        self.state = "sent"
        self.cartCreatedAt = new Date()
        const request = self.env.api.call(initPurchase(purchase), { timeout: REQUEST_TIMEOUT })
        self.sending = request.catch(() => {})
        const result = yield* toGenerator(request)
        self.sending = undefined
        self.cartCreatedAt = new Date()
        if (result.kind === "ok") {
          self.cartKey = result.cartKey
          self.state = "reserved"
          self.status = "initiated"
        } else if (!mayBeDone(result)) self.state = "over"
        return result
      }),
      /** For whoever waits at the checkout: asks how the reservation stands. */
      follow: asyncAction(self, function* (config: RequestConfig): Flow<StatusResult | undefined> {
        const request = self.env.api.call(getCartStatus(self.reservation), {
          timeout: REQUEST_TIMEOUT,
          ...config,
        })
        const result = yield* toGenerator(request)
        if (self.isEnding || !self.isBuyerHere) return undefined
        if (result.kind === "ok") self.setStatus(result.cartStatus as CartStatus, result)
        return result
      }),
    }
  })
  .actions((self) => ({
    cancel: asyncAction(self, function* (): Flow {
      const isCancelled = yield* toGenerator(isAccepted(self.env, cancelPurchase(self.reservation)))
      if (!self.isBuyerHere) return
      if (isCancelled) self.setStatus("canceledByUser")
      else self.hasTriedToCancel = true
    }),
  }))
  .actions((self) => ({
    /** Asks the server once how the order stands. What is only reserved is cancelled, unless it `isWanted`. */
    askOnce: asyncAction(self, function* (isWanted: () => boolean): Flow {
      if (!self.isOpen || !self.isBuyerHere) return
      if (self.state === "sent") {
        const isLate = self.isFree ? !self.mayArrive : !self.shouldCancel
        const isKnown = self.isOutOfReach || (yield self.look())
        if (self.isOpen && isKnown && isLate) self.state = "over"
        return
      }
      if (self.state === "reserved" && !self.isFree && !self.shouldCancel)
        return self.setStatus("canceledByTimeout")
      if (self.state === "reserved" && !isWanted() && !self.hasTriedToCancel) yield self.cancel()
      if (!self.isOpen) return

      const request = self.env.api.call(getCartStatus(self.reservation), { timeout: CHECK_TIMEOUT })
      const result = yield* toGenerator(request)
      if (!self.isBuyerHere) return
      if (result.kind === "ok") self.setStatus(result.cartStatus as CartStatus, result)
      else if (result.kind === "not-found") self.setStatus("canceledByTimeout")
      else {
        // It won't tell any more.
        const isFinal = result.kind !== "rejected" && isRefused(result)
        if (isFinal && !self.shouldCancel) self.state = "over"
        return
      }
      const mayCancel = !self.isConfirming && !(self.isAwaitingPayment && isWanted())
      if (self.isOpen && mayCancel) yield self.cancel()
    }),
  }))
  .actions((self) => ({
    /** One question at a time. */
    askInTurn(isWanted: () => boolean): Promise<void> {
      const earlier = self.latestQuestion
      const ask = async () => {
        await earlier
        await self.sending
        await self.askOnce(isWanted)
      }
      self.latestQuestion = ask().catch(logger.error)
      return self.latestQuestion
    },
  }))
  .actions((self) => ({
    /** Its buyer can't go on with it: gives it up, or waits for how its payment has gone. */
    windUp: asyncAction(self, function* (): Flow {
      const isWanted = () => !self.isEnding
      self.isEnding = true
      if (self.isWindingUp) {
        yield self.askInTurn(isWanted)
        return
      }
      self.isWindingUp = true
      while (self.isOpen && self.isEnding) {
        yield when(() => self.isBuyerHere)
        yield self.askInTurn(isWanted)
        if (self.isOpen) yield delay(self.isOutOfReach ? RESERVATION_TIME : CHECK_INTERVAL)
      }
      self.isWindingUp = false
    }),
  }))
  .actions((self) => ({
    prepare(checkout: Checkout, text: string) {
      self.checkout = checkout
      self.text = text
      self.isWatched = true
    },
    /** A checkout shows the order. Its buyer can go on with it, as long as it `isPayable`. */
    show(checkout: Checkout, isPayable = true) {
      self.checkout = checkout
      self.isWatched = true
      if (isPayable) self.isEnding = false
      self.hear()
    },
    unwatch() {
      self.isWatched = false
    },
    leave() {
      self.isWatched = false
      if (self.state === "prepared") self.state = "over"
      void self.windUp()
    },
    startPayment() {
      self.state = "paying"
      self.isConfirming = true
    },
    /** The payment provider won't take the money any more, or nobody would hear of it. */
    endPayment() {
      self.isConfirming = false
      if (self.isEnding) void self.windUp()
    },
    /** Nothing was paid, and it can be tried again. */
    refusePayment() {
      self.isConfirming = false
      if (!self.isEnding) self.state = "reserved"
    },
  }))
  .actions((self) => ({
    /** In a new run of the app. Browser tabs share their storage, so the run that has ordered may not be over. */
    restore: asyncAction(self, function* (): Flow {
      if (self.state === "paying") {
        self.isConfirming = true
        void self.windUp()
      }
      yield appRun.whenOver(self.runId)
      self.isConfirming = false
      yield self.windUp()
    }),
    /**
     * Waits until it is known how earlier orders of the same thing stand. Gives the one that stands for this order, if
     * there is one; "completed" if the student has got something else, and has to hear of that first.
     */
    settleEarlier: asyncAction(self, function* (): Flow<Order | "completed" | "unknown" | undefined> {
      let isKnown = true
      for (const earlier of self.rootStore.cartStore.ordersBefore(self)) {
        earlier.unwatch()
        if (earlier.isOutOfReach || earlier.status === "validationFailed") {
          earlier.leave()
          continue
        }
        const isVerySame = earlier.text !== undefined && earlier.text === self.text
        const isWanted = () => isVerySame && self.isWatched && !earlier.isEnding
        const mustWait = () => self.isWatched && earlier.state === "sent" && earlier.isFree

        yield earlier.askInTurn(isWanted)
        while (mustWait()) {
          self.isHeldUp = earlier.isHeldUp
          yield delay(LOOK_INTERVAL)
          yield earlier.askInTurn(isWanted)
        }
        if (isWanted() && earlier.isAwaitingPayment) return earlier
        earlier.leave()
        if (earlier.state === "completed") return isVerySame && self.isWatched ? earlier : "completed"
        if (earlier.isOpen) isKnown = false
      }
      self.isHeldUp = false
      return isKnown ? undefined : "unknown"
    }),
  }))

export interface Order extends Instance<typeof OrderModel> {}
