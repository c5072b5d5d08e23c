/**
 * A stored card as the server sends it, before `paymentCardMapper` renames its fields.
 */
export type PaymentCardDto = { cardKey: string; brand: string; last4: string }
