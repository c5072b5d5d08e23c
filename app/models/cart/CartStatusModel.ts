import { types } from "mobx-state-tree"

import { CART_STATUSES } from "@/services/api/cart/cartStatuses"

/** "idle" is the app's own, until the server has said anything. */
export const CartStatusModel = types.enumeration("CartStatus", ["idle", ...CART_STATUSES])

export type CartStatus = typeof CartStatusModel.Type
