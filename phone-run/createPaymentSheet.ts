/**
 * Plays the payment sheet by posting to the backend's payment-provider paths. Its methods share
 * the client secret and the card, so their order counts: initPaymentSheet keeps the secret and
 * fetches the saved cards, presentPaymentSheet chooses a card, and confirmPaymentSheetPayment
 * sends both.
 */
type Setup = { customerId: string; customerEphemeralKeySecret: string; paymentIntentClientSecret: string }
type Card = { cardKey: string; last4: string } | { brand: string; last4: string; save: boolean }

const toOption = (card?: Card) => card && { label: `•••• ${card.last4}`, image: "" }

/** The payment provider's sheet, with a student who always takes a new card. */
export const createPaymentSheet = (backendUrl: string) => {
  let clientSecret: string
  let card: Card | undefined
  const send = async (path: string, body: object) => {
    const response = await fetch(`${backendUrl}/payment-provider/${path}`, {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify(body),
    })
    return response.json()
  }

  return {
    initPaymentSheet: async (setup: Setup) => {
      clientSecret = setup.paymentIntentClientSecret
      const { customerId, customerEphemeralKeySecret: customerEphemeralKey } = setup
      const { cards, error } = await send("sheet", { customerId, customerEphemeralKey, clientSecret })
      // The first saved card is the choice until the sheet is presented. Without one, card is
      // undefined, and so is the payment option.
      card = cards?.[0]
      return error ? { error } : { paymentOption: toOption(card) }
    },
    presentPaymentSheet: async () => {
      card = { brand: "visa", last4: "1111", save: false }
      return { paymentOption: toOption(card), didCancel: false }
    },
    // A saved card goes out as its cardKey alone, a new one with all its fields.
    confirmPaymentSheetPayment: () =>
      send("confirm", {
        clientSecret,
        outcome: "succeed",
        card: card && "cardKey" in card ? { cardKey: card.cardKey } : card,
      }),
  }
}
