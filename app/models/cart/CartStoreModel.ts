import { type Instance, types } from "mobx-state-tree"

import { ACTIVATE_DUMMIES } from "@/config/buildSettings"
import { appRun } from "@/platform/appRun/appRun"
import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"

import type { Activity } from "../activity/ActivityModel"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import type { MembershipType } from "../membership/MembershipTypeModel"
import { createOrderSender, type OrderSender } from "./createOrderSender"
import { generateDiscountCodeDummies } from "./generateDiscountCodeDummies"
import { type MembershipCart, MembershipCartModel } from "./MembershipCartModel"
import { type TicketCart, TicketCartModel } from "./TicketCartModel"
import { toMembershipCart } from "./toMembershipCart"
import { toTicketCart } from "./toTicketCart"

/** Nobody waits longer for a sign-out. */
const CANCELLATION_LIMIT = 3 * Time.SECOND

const CartModel = types.union(
  { dispatcher: (cart) => ("membershipType" in cart ? MembershipCartModel : TicketCartModel) },
  TicketCartModel,
  MembershipCartModel,
)

export type Cart = TicketCart | MembershipCart

/** The carts, by the route keys of the checkouts that own them. */
export const CartStoreModel = types
  .model("CartStore", { carts: types.map(CartModel) })
  .volatile(() => ({ orderSenders: new Map<string, OrderSender>() }))
  .views((self) => ({
    cartByKey(key: string): Cart | undefined {
      return self.carts.get(key)
    },
    /** A cart whose buyer left while paying, and hasn't heard yet how that ended. */
    get cartWithNews(): Cart | undefined {
      return [...self.carts.values()].find(({ leftPaymentOutcome }) => leftPaymentOutcome)
    },
  }))
  .actions((self) => ({
    /** Whoever leaves a checkout after a lost answer may order the same in another one. */
    orderSenderOf(hostKey: string): OrderSender {
      const sender = self.orderSenders.get(hostKey) ?? createOrderSender()
      self.orderSenders.set(hostKey, sender)
      return sender
    },
    removeCart(key: string) {
      self.carts.delete(key)
    },
  }))
  .actions((self) => ({
    /** Ends an earlier checkout with its purchase. Without it, the next cart would take over its progress. */
    dropCart(key: string) {
      self.cartByKey(key)?.cancelCurrentPurchase()
      self.removeCart(key)
    },
  }))
  .actions((self) => ({
    setTicketCart(key: string, activity: Activity) {
      self.dropCart(key)
      self.carts.set(key, toTicketCart(key, activity))
      const cart = self.carts.get(key)
      if (!ACTIVATE_DUMMIES || !cart?.discountCodeStore) return
      cart.discountCodeStore.setDiscountCodes(generateDiscountCodeDummies([...cart.entryCategoryMap.keys()]))
      cart.applyDiscountCodes()
    },
    setMembershipCart(key: string, membershipType: MembershipType) {
      self.dropCart(key)
      self.carts.set(key, toMembershipCart(key, membershipType))
    },
  }))
  .actions((self) => {
    const endLeftPurchase = asyncAction(self, function* (cart: Cart): Flow {
      // Another browser tab may still be buying.
      yield appRun.whenOver(cart.session?.runId ?? "")
      if (cart.session?.shouldCancel) yield cart.cancelPurchase()
      self.removeCart(cart.key)
    })

    return {
      /** Gives up the reservations that earlier runs of the app left open, then forgets their carts. */
      cancelPersistedPurchases: asyncAction(self, function* (): Flow {
        const carts = [...self.carts.values()]
        carts.filter(({ session }) => !session?.shouldCancel).forEach(({ key }) => self.removeCart(key))
        yield Promise.all([...self.carts.values()].map(endLeftPurchase))
      }),
      /**
       * Gives up what this run has reserved, as long as the server still knows the buyer. A payment that is being
       * confirmed goes on.
       */
      cancelOpenPurchases: asyncAction(self, function* (): Flow {
        const carts = [...self.carts.values()].filter(
          ({ mayBePaid, session }) => !mayBePaid && (!session || session.runId === appRun.id),
        )
        const cancellations = carts.map(async (cart) => {
          cart.cancelCurrentPurchase()
          await Promise.all([cart.reserving, cart.cancelPurchase()])
        })
        yield Promise.race([Promise.all(cancellations), delay(CANCELLATION_LIMIT)])
      }),
    }
  })

export interface CartStore extends Instance<typeof CartStoreModel> {}
