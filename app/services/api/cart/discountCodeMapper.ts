import type { CurrencyDto } from "../value/CurrencyDto"

export type DiscountCodeDto = {
  discountCodeKey: string
  discount: number
  discountType: "fixed" | "percentage"
  ticketTypeKeys: string[]
}

/** Maps one of the discounts that a typed code unlocks. */
export const discountCodeMapper = (code: string, currency: CurrencyDto) => (dto: DiscountCodeDto) => ({
  key: dto.discountCodeKey,
  code,
  currency,
  discount: dto.discount,
  discountType: dto.discountType,
  productKeys: dto.ticketTypeKeys,
})
