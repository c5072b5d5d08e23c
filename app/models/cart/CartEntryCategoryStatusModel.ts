/*
 * Defines the states of a cart's entry category and ranks them from 0 to 3, lowest first.
 */
import { types } from "mobx-state-tree"

import { assertUnreachable } from "@/utils/assertUnreachable"

export const CartEntryCategoryStatusModel = types.union(
  types.literal("expired"),
  types.literal("pending"),
  types.literal("selling"),
  types.literal("sold-out"),
)

export type CartEntryCategoryStatus = typeof CartEntryCategoryStatusModel.Type

/** What can be bought comes first. */
export const getCartEntryCategoryStatusPriority = (status: CartEntryCategoryStatus): number => {
  switch (status) {
    case "selling":
      return 0
    case "pending":
      return 1
    case "sold-out":
      return 2
    case "expired":
      return 3
    // With each literal handled above, `status` is narrowed to `never` here. A literal added to
    // the union needs its own case and rank.
    default:
      return assertUnreachable(status)
  }
}
