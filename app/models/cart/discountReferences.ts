import { getParent, getPath, getRoot, tryResolve, types } from "mobx-state-tree"

import { type MembershipDiscount, MembershipDiscountModel } from "../membership/MembershipDiscountModel"
import type { TicketType } from "../ticket/TicketTypeModel"
import { type DiscountCode, DiscountCodeModel } from "./DiscountCodeModel"
import type { DiscountCodeStore } from "./DiscountCodeStoreModel"

// Two ticket types may have the same member discount, and two carts the same code. So both are looked for where
// they belong to, and not in the whole tree.

/** A discount of the entry category's own ticket type. Reads as `undefined` once the ticket type lacks it. */
export const membershipDiscountReference = types.reference(MembershipDiscountModel, {
  get: (key, list) => {
    const { ticketType } = getParent<{ ticketType?: TicketType }>(list)
    return ticketType?.membershipDiscounts?.find((discount) => discount.key === key) as MembershipDiscount
  },
  set: ({ key }) => key,
})

/** A code of the entry category's own cart. It leaves the category's list with the cart's store. */
export const discountCodeReference = types.reference(DiscountCodeModel, {
  get: (key, list) => {
    const { discountCodeStore } = getParent<{ discountCodeStore: DiscountCodeStore | null }>(list, 3)
    return discountCodeStore?.discountCodes.get(String(key)) as DiscountCode
  },
  set: ({ key }) => key,
  onInvalidated: ({ parent: list, removeRef }) => {
    // Where the whole cart has gone, so has the list's place in the tree.
    if (tryResolve(getRoot(list), getPath(list)) === list) removeRef()
  },
})
