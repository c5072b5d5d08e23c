import { AppState } from "react-native"
import { when } from "mobx"
import {
  applySnapshot,
  getType,
  type Instance,
  isAlive,
  type IStateTreeNode,
  type SnapshotIn,
  toGenerator,
  types,
} from "mobx-state-tree"

import { appRun } from "@/platform/appRun/appRun"
import type { PaymentError } from "@/platform/payment/contract"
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
import { loadSavedOrder } from "./loadSavedOrder"
import { EVENTS, nextState, type OrderEvent, OrderStateModel } from "./OrderStateModel"

const CHECK_INTERVAL = 5 * Time.SECOND
const LOOK_INTERVAL = 2 * Time.SECOND
const CHECK_TIMEOUT = 10 * Time.SECOND
/** What can be asked for again needn't be waited for. */
export const ANSWER_TIMEOUT = 30 * Time.SECOND
/** Only the answer names what is to be paid for. */
const KEY_TIMEOUT = 5 * Time.MINUTE
/** By then, the server has given up what nobody has paid for. */
const RESERVATION_TIME = 30 * Time.MINUTE
/** A bank that has approved a payment may take so long to tell, also after the app has ended. */
const APPROVAL_TIME = 30 * Time.SECOND
/** What is free and can't be found by then has never arrived. A busy shop takes up to half as long. */
export const ARRIVAL_TIME = 2 * Time.MINUTE
/** A server that has failed for so long won't tell any more how an old order stands. */
const FAILURE_TIME = 5 * Time.MINUTE

/** A clock that was set back must not make anybody wait for it. */
const isWithin = (time: number, since: number) => Math.abs(Date.now() - since) < time

/** The server has answered, and doesn't tell. "rejected" may only mean too many requests. */
const isFailure = (result: { kind: string }) =>
  ["server", "bad-data"].includes(result.kind) || (isRefused(result) && result.kind !== "rejected")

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
  latestStep?: Promise<void>
  /** Since when the server answers each question with a failure. */
  failingSince?: number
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
    ownedBefore: 0,
    state: types.optional(OrderStateModel, "prepared"),
    /** The server's name for it. */
    cartKey: types.maybe(types.string),
    /** When it was sent, and then when the server had answered. */
    cartCreatedAt: types.Date,
    /** The server's last word. */
    status: types.optional(CartStatusModel, "idle"),
    /** The run of the app that sees to it. */
    runId: types.string,
    /** Its buyer can't go on with it any more. */
    isEnding: false,
    /** Its buyer has read that the payment went through. */
    isThanked: false,
    /** The payment was declined, which its buyer can't have read yet. */
    isRefusalUnread: false,
  })
  .volatile((): Memory => ({
    checkout: undefined,
    text: undefined,
    reply: undefined,
    latestStep: undefined,
    failingSince: undefined,
  }))
  .volatile(() => ({
    /** Its buyer sees the checkout, and so hears of everything at once. */
    isWatched: false,
    /** The payment provider may still take the money. */
    isConfirming: false,
    /** Nobody has said yet that the payment came to nothing. */
    isPaymentUnknown: false,
    /** Nor that an earlier try to pay did. */
    isEarlierTryUnknown: false,
    /** Since when neither the buyer nor the payment provider is there to say so. */
    leftSince: 0,
    /** The server has told this run that nobody has paid, and nobody has tried since. */
    isSurelyUnpaid: false,
    /** What the provider doesn't report may still go through, long after the server was asked. */
    hasTriedToPay: false,
    isSettling: false,
    /** Its buyer has read whom to ask. */
    isWarned: false,
    /** Whether it can be told what the student has, which a free order needs to know before it goes out. */
    canCount: true,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** Its buyer hasn't heard how it ended. */
    get hasNews(): boolean {
      return ["completed", "failed", "unclear"].includes(self.state)
    },
    /** The checkout shows how it ends, if anybody knows. */
    get isShown(): boolean {
      return self.isWatched && self.state !== "unclear"
    },
    /** Another browser tab sees to it, and tells its buyer. */
    get isElsewhere(): boolean {
      return self.runId !== appRun.id
    },
    /** Carts go with a sign-out. */
    get liveCheckout(): Checkout | undefined {
      return self.checkout && isAlive(self.checkout) ? self.checkout : undefined
    },
    /** The app hasn't restarted since it was placed. What was sent isn't saved. */
    get isOfThisRun(): boolean {
      return self.text !== undefined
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
      return !self.isFree && (self.state === "sent" || self.state === "unanswered")
    },
    /** Nobody knows yet whether the student has got it. */
    get isSought(): boolean {
      return self.state === "missing" || (self.isFree && self.state === "unanswered")
    },
    /** The payment provider has gone, and the server doesn't know yet whether it has taken the money. */
    get isPaymentOpen(): boolean {
      return self.state === "charged" || (self.state === "paying" && !self.isConfirming)
    },
    /** The server may still hold the reservation. */
    get shouldCancel(): boolean {
      return isWithin(RESERVATION_TIME, self.cartCreatedAt.getTime())
    },
    get reservation(): ReservationDto {
      return { cartKey: self.cartKey ?? "", type: self.type }
    },
  }))
  .views((self) => ({
    get isOpen(): boolean {
      return self.state !== "over" && self.state !== "unconfirmed" && !self.hasNews
    },
    /** With another order of the same thing, its buyer could get or pay too much. */
    get isInDoubt(): boolean {
      // Nobody needs the same membership twice.
      const mayBuyMore = self.type === "ticket" && self.isThanked && self.isOfThisRun
      return (
        ["entrusted", "paying", "unconfirmed"].includes(self.state) ||
        (self.state === "charged" && !mayBuyMore)
      )
    },
    /** Whether it may go through without its buyer, though the server knows of no payment yet. */
    mayGoThrough(): boolean {
      if (self.state === "charged") return true
      if (self.state === "entrusted") return self.shouldCancel
      const isAwaited = self.isConfirming || !self.isEnding || isWithin(APPROVAL_TIME, self.leftSince)
      return self.state === "paying" && self.isPaymentUnknown && isAwaited
    },
  }))
  .actions((self) => ({
    /** Whoever is still in the bank's app reads nothing in the checkout, and the phone may end this one. */
    see() {
      if (!self.isShown || AppState.currentState === "background") return
      self.isRefusalUnread = false
      if (self.state === "charged") self.isThanked = true
      if (self.hasNews) self.state = "over"
    },
  }))
  .actions((self) => ({
    happen(event: OrderEvent) {
      self.state = nextState(self.state, event)
      self.see()
      if (self.isThanked && self.state === "completed") self.state = "over"
      if (self.state === "unclear") self.liveCheckout?.forgetOrder(self)
    },
  }))
  .actions((self) => ({
    /** The server has ended it. Whether its buyer has been charged, only the payment provider can tell. */
    awaitProvider: asyncAction(self, function* (): Flow {
      self.happen("doubt")
      if (self.isConfirming && self.isOfThisRun) yield delay(APPROVAL_TIME)
      self.happen("giveUp")
    }),
  }))
  .actions((self) => ({
    /** The server's word, until one has settled the order. Whoever watches the checkout hears of it there. */
    setStatus(status: CartStatus, reply?: StatusReply) {
      const event = EVENTS[status]
      // The provider has said more than the server knows.
      if (!self.isOpen || (self.state === "charged" && event === "hold")) return
      self.status = status
      self.reply = reply
      // A payment that may still go through isn't forgotten, nor one whose buyer waits to hear of it.
      const staysPaying = event === "hold" && (self.mayGoThrough() || self.isEnding)
      const isEnd = event === "end" || event === "refuse"
      if (isEnd && self.state === "paying" && self.isPaymentUnknown) void self.awaitProvider()
      else if (event && !staysPaying) self.happen(event)
      // Whoever watches the checkout waits there for the provider's word.
      if (self.state === "unconfirmed" && self.isWatched) return
      if (self.liveCheckout) self.liveCheckout.followOrder(self)
      else if (status === "completed") self.rootStore.cartStore.loadBought(self)
    },
    /** Its buyer has heard how it ended. */
    hear() {
      if (self.isOpen) return
      self.isWarned ||= self.state === "unclear"
      self.happen("hear")
      if (!self.isWatched) self.liveCheckout?.forgetOrder(self)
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
          const owned = yield* toGenerator(count())
          self.canCount = owned !== undefined
          if (owned !== undefined) {
            self.ownedBefore = owned
            return
          }
          yield delay(LOOK_INTERVAL)
        }
      }),
      /** Looks for a free order without an answer among what the student has. */
      look: asyncAction(self, function* (): Flow {
        const isLate = !isWithin(ARRIVAL_TIME, self.cartCreatedAt.getTime())
        const owned = yield* toGenerator(count())
        if (owned === undefined) return
        if (owned >= self.ownedBefore + orderedCount()) self.setStatus("completed")
        else if (isLate) self.happen(self.isWatched ? "miss" : "end")
      }),
      /** Has the server reserve. */
      send: asyncAction(self, function* (purchase: InitPurchaseDto): Flow<InitResult> {
        self.happen("send")
        self.cartCreatedAt = new Date()
        const timeout = self.isFree ? ANSWER_TIMEOUT : KEY_TIMEOUT
        try {
          const result = yield* toGenerator(self.env.api.call(initPurchase(purchase), { timeout }))
          if (result.kind === "ok") {
            self.cartKey = result.cartKey
            self.status = "initiated"
            self.isSurelyUnpaid = true
            self.happen("hold")
          } else if (!mayBeDone(result)) self.happen("end")
          return result
        } finally {
          self.cartCreatedAt = new Date()
          self.happen("lose")
        }
      }),
      /** Asks the server how the order stands. */
      ask: asyncAction(self, function* (config: RequestConfig): Flow<StatusResult | undefined> {
        const { isEnding } = self
        const couldGoThrough = self.mayGoThrough()
        const result = yield* toGenerator(self.env.api.call(getCartStatus(self.reservation), config))
        // What its buyer has given up since isn't news any more.
        if (!self.isBuyerHere || (self.isEnding && !isEnding)) return undefined
        if (result.kind === "ok") self.setStatus(result.cartStatus, result)
        else if (result.kind === "not-found") self.setStatus("canceledByTimeout")
        self.isSurelyUnpaid = result.kind === "ok" && !couldGoThrough && !self.mayGoThrough()

        if (!isFailure(result)) self.failingSince = undefined
        else self.failingSince ??= Date.now()
        const { failingSince, shouldCancel } = self
        if (failingSince !== undefined && !shouldCancel && !isWithin(FAILURE_TIME, failingSince))
          self.happen("giveUp")
        return result
      }),
      /** Only what the server has just called unpaid. */
      cancel: asyncAction(self, function* (): Flow {
        self.isPaymentUnknown = false
        const isCancelled = yield* toGenerator(isAccepted(self.env, cancelPurchase(self.reservation)))
        if (!self.isBuyerHere) return
        if (isCancelled) self.setStatus("canceledByUser")
        else self.isSurelyUnpaid = false
      }),
    }
  })
  .actions((self) => ({
    /** One step towards its end. What is only reserved is cancelled, unless it `isWanted`. */
    settleOnce: asyncAction(self, function* (isWanted: () => boolean): Flow {
      if (!self.isOpen || !self.isBuyerHere) return
      if (self.isOutOfReach && !self.shouldCancel) self.happen("giveUp")
      if (self.isSought) yield self.look()
      if (!self.cartKey) return

      if (self.isSurelyUnpaid && !self.hasTriedToPay && self.shouldCancel && !isWanted()) yield self.cancel()
      if (!self.isOpen) return
      yield self.ask({ timeout: CHECK_TIMEOUT })
      const isPayable = self.isAwaitingPayment && isWanted()
      if (self.isOpen && self.isSurelyUnpaid && !isPayable) yield self.cancel()
    }),
  }))
  .actions((self) => ({
    /** One step at a time, and none before the server has had its time to answer the order. */
    settle(isWanted: () => boolean): Promise<void> {
      const earlier = self.latestStep
      const takeStep = async () => {
        await earlier
        await when(() => self.state !== "sent")
        await self.settleOnce(isWanted)
      }
      self.latestStep = takeStep().catch(logger.error)
      return self.latestStep
    },
  }))
  .actions((self) => ({
    /** Takes one step after another, until its buyer has it, or can go on with it. */
    settleForGood: asyncAction(self, function* (): Flow {
      if (self.isSettling) return
      self.isSettling = true
      const pause = () => delay(self.isOutOfReach ? RESERVATION_TIME : CHECK_INTERVAL)
      // Whoever is still there has just heard how it stands.
      if (!self.isEnding) yield pause()
      while (self.isOpen && (self.isEnding || self.isPaymentOpen)) {
        yield when(() => self.isBuyerHere)
        yield self.settle(() => !self.isEnding)
        if (self.isOpen) yield pause()
      }
      self.isSettling = false
    }),
  }))
  .actions((self) => ({
    /** Its buyer can't go on with it: gives it up, or waits for how its payment has gone. */
    windUp(): Promise<void> {
      if (!self.isEnding) self.leftSince = Date.now()
      self.isEnding = true
      return self.isSettling ? self.settle(() => !self.isEnding) : self.settleForGood()
    },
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
      self.see()
      if (isPayable) self.isEnding = false
    },
    unwatch() {
      self.isWatched = false
    },
    leave() {
      self.see()
      self.isWatched = false
      if (self.state === "unconfirmed") self.liveCheckout?.forgetOrder(self)
      if (self.state === "prepared") self.happen("giveUp")
      void self.windUp()
    },
    startPayment() {
      self.happen("pay")
      self.isConfirming = true
      self.isEarlierTryUnknown = self.isPaymentUnknown
      self.isPaymentUnknown = true
      self.isSurelyUnpaid = false
      self.hasTriedToPay = true
    },
    /** The payment provider has taken the money. What it was for comes once the server has heard of it, too. */
    charge() {
      if (self.status === "completed" || self.isWarned) return
      self.happen("charge")
      if (self.state !== "charged") return
      self.status = "completed"
      self.liveCheckout?.followOrder(self)
      void self.windUp()
    },
    /** The payment provider has answered, or isn't waited for any more. Whether money has moved, the server knows. */
    endConfirmation(error?: PaymentError) {
      self.isConfirming = false
      // The provider speaks of all tries, and a buyer who cancels only of the last.
      if (error && !error.isUnknown)
        self.isPaymentUnknown = Boolean(error.isCancellation) && self.isEarlierTryUnknown
      if (error && (self.state === "unconfirmed" || self.state === "unclear")) {
        self.happen(self.isPaymentUnknown ? "giveUp" : "end")
        self.liveCheckout?.followOrder(self)
      }
      self.isRefusalUnread = error !== undefined && !error.isCancellation
      self.see()
      self.leftSince = Date.now()
      if (self.isEnding) void self.windUp()
    },
  }))
  .actions((self) => ({
    /** In a new run of the app. Browser tabs share their storage, so the run that has ordered may not be over. */
    restore: asyncAction(self, function* (): Flow {
      if (self.state === "paying" || self.state === "charged") {
        self.startPayment()
        void self.windUp()
      }
      yield appRun.whenOver(self.runId)
      const saved = yield* toGenerator(loadSavedOrder(self.key))
      if (saved === "over") return self.rootStore.cartStore.removeOrder(self.key)
      if (getType(self).is(saved)) applySnapshot(self, saved)
      self.runId = appRun.id
      self.happen("lose")
      // It needs nothing more from its buyer, who hasn't given it up.
      if (self.isFree && !self.isEnding) self.happen("entrust")
      if (self.state === "paying" || self.isRefusalUnread) self.startPayment()
      self.isEnding = true
      self.endConfirmation()
    }),
    /**
     * Waits until it is known how earlier orders of the same thing stand. Gives the one that stands for this order, if
     * there is one; "completed" if the student has got something else, and has to hear of that first.
     */
    settleEarlier: asyncAction(self, function* (): Flow<Order | "completed" | "unknown" | undefined> {
      let isKnown = true
      for (const earlier of self.rootStore.cartStore.ordersBefore(self)) {
        earlier.unwatch()
        if (earlier.isOutOfReach || earlier.state === "refused") {
          earlier.leave()
          continue
        }
        const isVerySame = earlier.isOfThisRun && earlier.text === self.text
        const isWanted = () => isVerySame && self.isWatched && !earlier.isEnding

        yield earlier.settle(isWanted)
        while (self.isWatched && earlier.isSought) {
          yield delay(LOOK_INTERVAL)
          yield earlier.settle(isWanted)
        }
        if (isWanted() && earlier.isAwaitingPayment) return earlier
        earlier.leave()
        if (earlier.state === "completed") return isVerySame && self.isWatched ? earlier : "completed"
        // Whoever orders again has nothing to hear of it. How a payment went, they do.
        if (earlier.state === "failed" && earlier.isFree && self.isWatched) earlier.hear()
        if (earlier.isOpen) isKnown = false
      }
      return isKnown ? undefined : "unknown"
    }),
  }))

export interface Order extends Instance<typeof OrderModel> {}
