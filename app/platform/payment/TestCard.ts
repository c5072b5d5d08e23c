/** A card with which a payment goes as told. */
export type TestCard = {
  /** Of a saved card. */
  cardKey?: string
  brand: string
  last4: string
  outcome: "succeed" | "fail" | "cancel" | "hang"
}

export const NEW_CARDS: TestCard[] = [
  { brand: "visa", last4: "1111", outcome: "succeed" },
  { brand: "mastercard", last4: "0002", outcome: "fail" },
  { brand: "visa", last4: "0036", outcome: "cancel" },
  { brand: "visa", last4: "0119", outcome: "hang" },
]

export const getCardLabel = ({ last4 }: Pick<TestCard, "last4">) => `•••• ${last4}`
