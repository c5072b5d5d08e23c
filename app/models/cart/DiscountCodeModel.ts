import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import type { DiscountDto } from "@/services/api/cart/DiscountDto"

import { DiscountModel } from "../membership/DiscountModel"

/** A discount that a typed code has unlocked. */
export const DiscountCodeModel = types
  .compose(
    "DiscountCode",
    DiscountModel,
    types.model({
      /** As the buyer typed it. */
      code: types.string,
      /** The ticket types that it applies to. */
      productKeys: types.array(types.string),
    }),
  )
  .views((self) => ({
    get loggerMeta() {
      return { ...self._loggerMeta, code: self.code }
    },
    get dto(): DiscountDto {
      return {
        discount: self.discount,
        discountType: self.discountType,
        membershipTypeDiscountKey: null,
        discountCodeKey: self.key,
        discountCode: self.code,
      }
    },
  }))

export interface DiscountCode extends Instance<typeof DiscountCodeModel> {}
export type DiscountCodeSnapshot = SnapshotIn<typeof DiscountCodeModel>
