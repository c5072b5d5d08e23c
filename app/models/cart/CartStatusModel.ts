import { types } from "mobx-state-tree"

/** How far the server has come with a reservation. "idle" is only the app's default. */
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

export type CartStatus = typeof CartStatusModel.Type
