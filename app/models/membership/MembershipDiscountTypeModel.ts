import { types } from "mobx-state-tree"

/** The kind of discount that a requested membership period records. */
export const MembershipDiscountTypeModel = types.enumeration("MembershipDiscountType", ["membership"])
