/** The discount on a ticket, as a purchase names it: that of a membership or that of a code. */
export type DiscountDto = {
  discount: number
  discountType: "fixed" | "percentage"
  membershipTypeDiscountKey: string | null
  discountCodeKey: string | null
  discountCode: string | null
}
