/**
 * A readonly tuple of literals, from which a union type can be derived.
 */
export const CURRENCIES = ["DKK", "EUR", "GBP", "NOK", "SEK", "USD"] as const
