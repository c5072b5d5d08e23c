import { type Instance, types } from "mobx-state-tree"

import { openReference } from "../helpers/openReference"
import { DiscountModel } from "./DiscountModel"
import { MembershipTypeModel } from "./MembershipTypeModel"

/** A discount for the active members of one membership type. */
export const MembershipDiscountModel = types
  .compose(
    "MembershipDiscount",
    DiscountModel,
    types.model({
      membershipType: openReference(MembershipTypeModel),
      /** The list price of the ticket type that the discount belongs to. */
      associatedListPrice: types.number,
    }),
  )
  .views((self) => ({
    get loggerMeta() {
      return { ...self._loggerMeta, membership_type: self.membershipType?.loggerMeta }
    },
    /** The discount as a purchase names it. */
    get dto() {
      return {
        discount: self.discount,
        discountType: self.discountType,
        membershipTypeDiscountKey: self.key,
        discountCodeKey: null,
        discountCode: null,
      }
    },
  }))

export interface MembershipDiscount extends Instance<typeof MembershipDiscountModel> {}
