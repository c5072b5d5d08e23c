import { types } from "mobx-state-tree"

import { Time } from "@/utils/Time"

const RESERVATION_TIME = 30 * Time.MINUTE

export const CartStatusModel = types.enumeration("CartStatus", [
  "idle",
  "awaitingPayment",
  "canceledByUser",
  "canceledByTimeout",
  "completed",
  "initiated",
  "internalError",
  "validationFailed",
])

/** A reservation on the server. */
export const CartSessionModel = types
  .model({
    cartKey: types.string,
    cartCreatedAt: types.Date,
    status: types.optional(CartStatusModel, "idle"),
  })
  .views((self) => ({
    /** The server may still hold the reservation. */
    get shouldCancel() {
      return Date.now() < self.cartCreatedAt.getTime() + RESERVATION_TIME
    },
  }))
