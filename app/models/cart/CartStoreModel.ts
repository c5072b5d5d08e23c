import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { ACTIVATE_DUMMIES } from "@/config/buildSettings"
import { appRun } from "@/platform/appRun/appRun"
import { generateUid } from "@/utils/generateUid"

import type { Activity } from "../activity/ActivityModel"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { withRootStore } from "../helpers/withRootStore"
import type { MembershipType } from "../membership/MembershipTypeModel"
import { generateDiscountCodeDummies } from "./generateDiscountCodeDummies"
import { type MembershipCart, MembershipCartModel } from "./MembershipCartModel"
import { type Order, type OrderItem, OrderModel } from "./OrderModel"
import { type TicketCart, TicketCartModel } from "./TicketCartModel"
import { toMembershipCart } from "./toMembershipCart"
import { toTicketCart } from "./toTicketCart"

const CartModel = types.union(
  { dispatcher: (cart) => ("membershipType" in cart ? MembershipCartModel : TicketCartModel) },
  TicketCartModel,
  MembershipCartModel,
)

export type Cart = TicketCart | MembershipCart

type Thing = Pick<Order, "type" | "hostKey">
type NewOrder = Thing & Pick<Order, "hostName" | "isFree"> & { items: OrderItem[] }
type SavedOrders = Record<string, SnapshotIn<typeof OrderModel>>

export const CartStoreModel = types
  .model("CartStore", {
    /** By the route keys of the checkouts that own them. */
    carts: types.map(CartModel),
    /** Of all students who use this device. They outlive the carts. */
    orders: types.map(OrderModel),
  })
  .extend(withRootStore)
  .views((self) => ({
    cartByKey(key: string): Cart | undefined {
      return self.carts.get(key)
    },
    /** The signed-in student's orders of the same thing. */
    ordersOf({ type, hostKey }: Thing): Order[] {
      return [...self.orders.values()].filter(
        (order) => order.isBuyerHere && order.type === type && order.hostKey === hostKey,
      )
    },
  }))
  .views((self) => ({
    /** What has to be settled before an order of the same thing can go out. */
    ordersBefore(thing: Thing): Order[] {
      return self
        .ordersOf(thing)
        .filter(
          ({ isElsewhere, state }) =>
            !isElsewhere &&
            !["prepared", "charged", "unconfirmed", "failed", "unclear", "over"].includes(state),
        )
    },
    /** What has to be told now. Whoever has just pressed for the same thing may be shown it in the checkout. */
    get orderWithNews(): Order | undefined {
      return [...self.orders.values()].find((order) => {
        const isAwaited = self.ordersOf(order).some(({ state }) => state === "prepared")
        return order.isBuyerHere && order.hasNews && !order.isShown && !order.isElsewhere && !isAwaited
      })
    },
  }))
  .actions((self) => ({
    addOrder(order: NewOrder): Order {
      const key = generateUid()
      const buyer = self.rootStore.authService.userId
      self.orders.set(key, { ...order, key, buyer, cartCreatedAt: Date.now(), runId: appRun.id })
      return self.orders.get(key)!
    },
    removeOrder(key: string) {
      self.orders.delete(key)
    },
    restoreOrders(orders: Order[]) {
      for (const order of orders) {
        if (order.state === "prepared" || order.state === "over") self.orders.delete(order.key)
        else void order.restore()
      }
    },
    /** Shows the student what an order has brought whose checkout has gone. */
    loadBought({ type, hostKey }: Thing) {
      const { activityStore, membershipStore, ticketStore } = self.rootStore
      if (type === "membership") return void membershipStore.getMembershipType(hostKey)
      void ticketStore.getTicketsByActivity(hostKey)
      void activityStore.getActivityByKey(hostKey)
    },
    /** Ends an earlier checkout with its purchase. Without it, the next cart would take over its progress. */
    removeCart(key: string) {
      self.carts.delete(key)
    },
  }))
  .actions((self) => ({
    setTicketCart(key: string, activity: Activity) {
      self.removeCart(key)
      self.carts.set(key, toTicketCart(key, activity))
      const cart = self.carts.get(key)
      if (!ACTIVATE_DUMMIES || !cart?.discountCodeStore) return
      cart.discountCodeStore.setDiscountCodes(generateDiscountCodeDummies([...cart.entryCategoryMap.keys()]))
      cart.applyDiscountCodes()
    },
    setMembershipCart(key: string, membershipType: MembershipType) {
      self.removeCart(key)
      self.carts.set(key, toMembershipCart(key, membershipType))
    },
  }))
  .actions((self) => ({
    /** Goes on with the orders that earlier runs of the app have left, and forgets their carts. */
    cancelPersistedPurchases() {
      self.carts.clear()
      self.restoreOrders([...self.orders.values()])
    },
    /** Goes on with those that the device has given too late for the start. */
    addLateOrders({ orders = {} }: { orders?: SavedOrders }) {
      self.orders.merge(orders)
      self.restoreOrders(Object.keys(orders).map((key) => self.orders.get(key)!))
    },
    /**
     * Gives up what this run has reserved, as long as the server still knows the buyer. A payment that is being
     * confirmed goes on.
     */
    cancelOpenPurchases: asyncAction(self, function* (): Flow {
      self.carts.forEach((cart) => cart.cancelCurrentPurchase())
      const orders = [...self.orders.values()].filter(
        ({ isBuyerHere, runId, state }) =>
          isBuyerHere && runId === appRun.id && (state === "sent" || state === "reserved"),
      )
      yield Promise.all(orders.map((order) => order.windUp()))
    }),
    /** Forgets the carts of the user who has signed out. Their orders wait for them. */
    signOutReset() {
      self.carts.clear()
    },
  }))

export interface CartStore extends Instance<typeof CartStoreModel> {}
