/** A card that its owner let the payment provider keep. */
export type Card = { cardKey: string; userKey: string; brand: string; last4: string }

/** The latest saved first: the payment sheet starts with it. */
export const createCards = (): Card[] => [
  { cardKey: "card-visa", userKey: "user-ada", brand: "visa", last4: "4242" },
  { cardKey: "card-mastercard", userKey: "user-ada", brand: "mastercard", last4: "4444" },
]
