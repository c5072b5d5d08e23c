/*
 * Turns membership discounts into the app's form in two steps: price and currency come first, and
 * the function that returns can then map a whole list. No reduced price is worked out here.
 */
import type { CurrencyDto } from "../value/CurrencyDto"

export type MembershipDiscountDto = {
  membershipTypeDiscountKey: string
  discount: number
  discountType: "fixed" | "percentage"
  membershipType: { membershipTypeKey: string }
}

/** Maps a discount on the given price. */
export const membershipDiscountMapper =
  (associatedListPrice: number, currency: CurrencyDto) => (dto: MembershipDiscountDto) => ({
    key: dto.membershipTypeDiscountKey,
    associatedListPrice,
    currency,
    discount: dto.discount,
    discountType: dto.discountType,
    membershipType: dto.membershipType.membershipTypeKey,
  })
