import { types } from "mobx-state-tree"

/** An amount off the price, or a share of it. */
export const DiscountTypeModel = types.enumeration("DiscountType", ["fixed", "percentage"])
