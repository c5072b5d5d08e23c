import { getType, toGenerator, types } from "mobx-state-tree"

import type { ApiError } from "@/services/api/ApiIndex"
import { cancelPurchase } from "@/services/api/cart/cancelPurchase"
import type { CartTypeDto, ReservationDto } from "@/services/api/cart/ReservationDto"
import { assertUnreachable } from "@/utils/assertUnreachable"
import type { AnalyticsCart } from "@/utils/logger/analytics/getCheckoutParams"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { isAccepted } from "../helpers/isAccepted"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { CurrencyModel } from "../value/CurrencyModel"
import { CartSessionModel } from "./CartSessionModel"
import type { Quantities } from "./createOrderSender"
import type { PurchaseRun } from "./createPurchaseRun"

/** A request to give up a reservation that the server hasn't answered yet. */
type Cancellation = { cartKey: string; answer: Promise<boolean> }

type ReservationState = {
  purchaseRun?: PurchaseRun
  reservedQuantities?: Quantities
  reserving?: Promise<void>
  cancellation?: Cancellation
}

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

/** A cart as the server knows it: what it has reserved, and how to give that up. */
export const CartReservationModel = types
  .model({
    /** The route key of the checkout that owns the cart. */
    key: types.identifier,
    /** Without one, everything is free. */
    currency: types.maybeNull(CurrencyModel),
    /** The activity or membership type that sells. */
    meta: types.model({ hostKey: types.string }),
    checkoutCompleted: false,
    session: types.maybe(CartSessionModel),
    /** When the purchase starts by itself. */
    willAutoReserveTicketsAt: types.maybe(types.Date),
  })
  .volatile(status<"purchase", ApiError>("purchase"))
  .volatile((): ReservationState => ({
    purchaseRun: undefined,
    reservedQuantities: undefined,
    /** Ends when the latest reservation is known, or given up in case the buyer has left before. */
    reserving: undefined,
    cancellation: undefined,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get cartTypeDto(): CartTypeDto {
      return getCartTypeDto(getType(self).name as CartName)
    },
    get isRefused(): boolean {
      const hasReason = self.purchaseError !== undefined || self.session?.status === "validationFailed"
      return self.purchaseStatus === "error" && hasReason
    },
    get logPrefix(): string {
      return `Purchase with cart key: "${self.session?.cartKey}"`
    },
  }))
  .views((self) => ({
    /** The whole cart: `cartFactory` adds what analytics reads. */
    get analyticsCart(): AnalyticsCart {
      return self as unknown as AnalyticsCart
    },
    get reservationDto(): ReservationDto | undefined {
      return self.session && { cartKey: self.session.cartKey, type: self.cartTypeDto }
    },
  }))
  .actions((self) => ({
    /**
     * Asks the server once to give up the reservation, and tells whether it did. A failure can be tried again.
     * Also waits for the answer about a reservation that the buyer has left.
     */
    cancelPurchase: asyncAction(self, function* (): Flow<boolean> {
      const reservation = self.reservationDto
      if (reservation && self.cancellation?.cartKey !== reservation.cartKey) {
        const answer = isAccepted(self.env, cancelPurchase(reservation))
        self.cancellation = { cartKey: reservation.cartKey, answer }
      }
      const { cancellation } = self
      if (!cancellation) return true

      const isCancelled = yield* toGenerator(cancellation.answer)
      if (self.cancellation === cancellation) self.cancellation = undefined
      if (isCancelled && self.session?.cartKey === cancellation.cartKey) self.session = undefined
      return isCancelled
    }),
  }))
  .actions((self) => ({
    /** Gives up a reservation that the buyer has left. The next order first finds out whether that went well. */
    leaveReservation(
      reservation: ReservationDto,
      quantities: Quantities,
      isCancelled: Promise<boolean>,
    ): void {
      const sender = self.rootStore.cartStore.orderSenderOf(self.meta.hostKey)
      sender.leave({ reservation, quantities, isCancelled })
    },
  }))
