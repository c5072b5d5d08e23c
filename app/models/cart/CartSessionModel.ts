import { types } from "mobx-state-tree"

import { Time } from "@/utils/Time"

import { CartStatusModel } from "./CartStatusModel"

const RESERVATION_TIME = 30 * Time.MINUTE

/** A reservation on the server. */
export const CartSessionModel = types
  .model({
    cartKey: types.string,
    cartCreatedAt: types.Date,
    /** The run of the app that has reserved. */
    runId: "",
    status: types.optional(CartStatusModel, "idle"),
  })
  .views((self) => ({
    /** The server may still hold the reservation. */
    get shouldCancel() {
      return Date.now() < self.cartCreatedAt.getTime() + RESERVATION_TIME
    },
  }))
