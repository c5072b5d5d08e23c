import { randomUUID } from "node:crypto"

import type { FastifyInstance } from "fastify"

import { object, oneOf, text } from "../server/schemas"
import { completePurchase } from "../shop/settlePurchases"

type Customer = { customerId: string; customerEphemeralKey: string; clientSecret: string }
type Confirmation = {
  clientSecret: string
  outcome: "succeed" | "fail"
  card: { cardKey: string } | { brand: string; last4: string; save: boolean }
}

const card = {
  oneOf: [object({ cardKey: text }), object({ brand: text, last4: text, save: { type: "boolean" } })],
}

/**
 * Stands in for the company that takes the payments. The payment sheet calls it without a token: the secrets
 * that came with the purchase's status are the permission. A refusal has status 402 and the body
 * `{ error: { code, message, localizedMessage } }`, as the provider's own library reports it.
 */
export const paymentProviderRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const refusal = (code: string, message: string) => ({
    error: { code, message, localizedMessage: message },
  })

  /**
   * What a payment sheet opens with: `{ customerId, customerEphemeralKey, clientSecret }` gives
   * `{ amount, currency, cards: [{ cardKey, brand, last4 }] }`, the card to start with first.
   */
  app.post<{ Body: Customer }>(
    "/payment-provider/sheet",
    { schema: { body: object({ customerId: text, customerEphemeralKey: text, clientSecret: text }) } },
    async ({ body }, reply) => {
      const purchase = state.purchases.find(
        ({ paymentIntent }) =>
          paymentIntent.clientSecret === body.clientSecret &&
          paymentIntent.customerId === body.customerId &&
          paymentIntent.customerEphemeralKey === body.customerEphemeralKey,
      )
      if (!purchase) return reply.code(402).send(refusal("resource_missing", "No such payment."))
      return {
        amount: purchase.sum,
        currency: purchase.currency,
        cards: state.cards
          .filter(({ userKey }) => userKey === purchase.userKey)
          .map(({ cardKey, brand, last4 }) => ({ cardKey, brand, last4 })),
      }
    },
  )

  /**
   * Pays: `{ clientSecret, outcome: "succeed" | "fail", card }` gives `{}`. The card is a saved one,
   * `{ cardKey }`, or a new one, `{ brand, last4, save }`. After a failure the same payment can be tried again;
   * confirming it twice charges once.
   */
  app.post<{ Body: Confirmation }>(
    "/payment-provider/confirm",
    { schema: { body: object({ clientSecret: text, outcome: oneOf("succeed", "fail"), card }) } },
    async ({ body }, reply) => {
      const purchase = state.purchases.find(
        ({ paymentIntent }) => paymentIntent.clientSecret === body.clientSecret,
      )
      const refuse = (code: string, message: string) => reply.code(402).send(refusal(code, message))
      if (!purchase) return refuse("resource_missing", "No such payment.")
      if (purchase.status === "completed") return {}
      if (purchase.status !== "awaitingPayment")
        return refuse("payment_intent_unexpected_state", "This payment has been canceled.")
      if (body.outcome === "fail") return refuse("card_declined", "Your card was declined.")

      const { userKey } = purchase
      const { card: paidWith } = body
      if ("cardKey" in paidWith) {
        const isOwn = state.cards.some(
          (saved) => saved.cardKey === paidWith.cardKey && saved.userKey === userKey,
        )
        if (!isOwn) return refuse("resource_missing", "No such card.")
      } else if (paidWith.save) {
        const { brand, last4 } = paidWith
        state.cards.unshift({ cardKey: randomUUID(), userKey, brand, last4 })
      }
      completePurchase(state, purchase)
      return {}
    },
  )
}
