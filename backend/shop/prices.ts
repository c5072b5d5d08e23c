/*
 * Works out what a ticket costs with the discount that the buyer sent, and defines the error for
 * refused orders. What was sent only points to a membership discount or a code; the amount taken
 * off comes from the shop's own records.
 */
import type { DiscountCode, TicketType } from "../data/ticketTypes"
import { ApiError } from "../server/ApiError"

type Discount = { discount: number; discountType: "fixed" | "percentage" }

export type SentDiscount = Discount & {
  membershipTypeDiscountKey: string | null
  discountCodeKey: string | null
  discountCode: string | null
}

/** An order that the shop turns down, and why. */
export class InvalidOrder extends ApiError {
  constructor(reason: string) {
    super(400, reason)
  }
}

/**
 * Percentages are rounded to whole units: 20 percent off 99 gives 79.2 and is charged as 79.
 */
const discountedPrice = (price: number, { discount, discountType }: Discount) =>
  discountType === "fixed" ? price - discount : Math.round((price * (100 - discount)) / 100)

/** What one ticket costs. The buyer must have picked the best discount that applies. */
export const priceOfTicket = (
  {
    ticketTypeKey,
    price,
    membershipDiscounts,
  }: Pick<TicketType, "ticketTypeKey" | "price" | "membershipDiscounts">,
  sent: SentDiscount | null,
  isActiveMember: (membershipTypeKey: string) => boolean,
  codes: DiscountCode[],
) => {
  const forMembers = membershipDiscounts.filter(({ membershipTypeKey }) => isActiveMember(membershipTypeKey))
  const byMembership = forMembers.find(
    ({ membershipTypeDiscountKey }) => membershipTypeDiscountKey === sent?.membershipTypeDiscountKey,
  )
  // The key alone isn't enough: the code itself must match too, apart from case and outer spaces.
  const byCode = codes.find(
    ({ discountCodeKey, code, ticketTypeKeys }) =>
      discountCodeKey === sent?.discountCodeKey &&
      code.toLowerCase() === sent.discountCode?.trim().toLowerCase() &&
      ticketTypeKeys.includes(ticketTypeKey),
  )
  const applied = byMembership ?? byCode
  if (sent && !applied) throw new InvalidOrder(`The discount doesn't apply to ${ticketTypeKey}`)

  const charged = applied ? discountedPrice(price, applied) : price
  // Compares membership discounts only; a better code isn't looked for. At a price of 200, a
  // member entitled to 10 percent who sends no discount would pay 200 instead of 180, and is
  // refused.
  if (forMembers.some((discount) => discountedPrice(price, discount) < charged)) {
    throw new InvalidOrder(`There is a better discount on ${ticketTypeKey}`)
  }
  return { price: charged, discountMembershipTypeKey: byMembership?.membershipTypeKey ?? null }
}
