import { type Instance, toGenerator, types } from "mobx-state-tree"

import { ACTIVATE_DUMMIES } from "@/config/buildSettings"
import { logger } from "@/utils/logger/LoggerIndex"

import type { Activity } from "../activity/ActivityModel"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import type { MembershipType } from "../membership/MembershipTypeModel"
import { createOrderSender, type OrderSender } from "./createOrderSender"
import { generateDiscountCodeDummies } from "./generateDiscountCodeDummies"
import { type MembershipCart, MembershipCartModel } from "./MembershipCartModel"
import { type TicketCart, TicketCartModel } from "./TicketCartModel"
import { toMembershipCart } from "./toMembershipCart"
import { toTicketCart } from "./toTicketCart"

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
  .actions((self) => ({
    /** Gives up the reservations that an earlier run of the app left open, then forgets its carts. */
    cancelPersistedPurchases: asyncAction(self, function* (): Flow {
      const carts = [...self.carts.values()]
      const keys = carts.map(({ key }) => key)
      try {
        const reserved = carts.filter(({ session }) => session?.shouldCancel)
        yield* toGenerator(Promise.all(reserved.map((cart) => cart.cancelPurchase())))
      } catch (error) {
        logger.error(error)
      }
      keys.forEach(self.removeCart)
    }),
  }))

export interface CartStore extends Instance<typeof CartStoreModel> {}
