/*
 * Renames the fields of a stored card and leaves their values unchanged.
 */
import type { PaymentCardDto } from "./PaymentCardDto"

export const paymentCardMapper = ({ cardKey, brand, last4 }: PaymentCardDto) => ({
  key: cardKey,
  cardProvider: brand,
  lastFourDigits: last4,
})
