import {
  type CartEntryCategoryStatus,
  getCartEntryCategoryStatusPriority,
} from "./CartEntryCategoryStatusModel"

type Sorted = { accountIsEligible: boolean; status: CartEntryCategoryStatus; name: string }

export const getCartEntryCategoryEligibilityPriority = (isEligible: boolean) => (isEligible ? 0 : 1)

/** Puts what the buyer may and can buy first, then goes by name. */
export const compareEntryCategories = (a: Sorted, b: Sorted) =>
  getCartEntryCategoryEligibilityPriority(a.accountIsEligible) -
    getCartEntryCategoryEligibilityPriority(b.accountIsEligible) ||
  getCartEntryCategoryStatusPriority(a.status) - getCartEntryCategoryStatusPriority(b.status) ||
  a.name.localeCompare(b.name)
