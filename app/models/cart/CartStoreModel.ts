import { toGenerator, types } from "mobx-state-tree"

import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { MembershipCartModel } from "./MembershipCartModel"
import { TicketCartModel } from "./TicketCartModel"

const CartModel = types.union(
  { dispatcher: (cart) => ("membershipType" in cart ? MembershipCartModel : TicketCartModel) },
  TicketCartModel,
  MembershipCartModel,
)

export const CartStoreModel = types
  .model("CartStore", { carts: types.map(CartModel) })
  .actions((self) => ({
    removeCart(key: string) {
      self.carts.delete(key)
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
