import { randomUUID } from "node:crypto"

import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify"

import { object, oneOf, text } from "../server/schemas"
import { settlePurchases } from "../shop/settlePurchases"

type Customer = { customerId: string; customerEphemeralKey: string; clientSecret: string }
type Confirmation = {
  clientSecret: string
  outcome: "succeed" | "fail"
  card: { cardKey: string } | { brand: string; last4: string; save: boolean }
}

const card = {
  oneOf: [object({ cardKey: text }), object({ brand: text, last4: text, save: { type: "boolean" } })],
}

/** For students, in the language that the sheet asks for. */
const refusals: Record<string, { en: string; sv: string }> = {
  card_declined: { en: "Your card was declined.", sv: "Ditt kort nekades." },
  payment_intent_unexpected_state: {
    en: "This payment has been canceled.",
    sv: "Den här betalningen har avbrutits.",
  },
  resource_missing: { en: "No such payment.", sv: "Betalningen finns inte." },
}

const refuse = (request: FastifyRequest, reply: FastifyReply, code: string) => {
  const { en, sv } = refusals[code]!
  const localizedMessage = request.headers["accept-language"]?.startsWith("sv") ? sv : en
  return reply.code(402).send({ error: { code, message: en, localizedMessage } })
}

/**
 * Stands in for the company that takes the payments. The payment sheet calls it without a token: the secrets
 * that came with the purchase's status are the permission. A refusal has status 402 and the body
 * `{ error: { code, message, localizedMessage } }`, as the provider's own library reports it.
 */
export const paymentProviderRoutes = async (app: FastifyInstance) => {
  const { state } = app

  /**
   * What a payment sheet opens with: `{ customerId, customerEphemeralKey, clientSecret }` gives
   * `{ amount, currency, cards: [{ cardKey, brand, last4 }] }`, the card to start with first.
   */
  app.post<{ Body: Customer }>(
    "/payment-provider/sheet",
    { schema: { body: object({ customerId: text, customerEphemeralKey: text, clientSecret: text }) } },
    async (request, reply) => {
      const { body } = request
      const purchase = state.purchases.find(
        ({ paymentIntent }) =>
          paymentIntent.clientSecret === body.clientSecret &&
          paymentIntent.customerId === body.customerId &&
          paymentIntent.customerEphemeralKey === body.customerEphemeralKey,
      )
      if (!purchase) return refuse(request, reply, "resource_missing")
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
    async (request, reply) => {
      const { body } = request
      const purchase = state.purchases.find(
        ({ paymentIntent }) => paymentIntent.clientSecret === body.clientSecret,
      )
      if (!purchase) return refuse(request, reply, "resource_missing")
      if (purchase.paidAt !== null) return {}
      if (purchase.status !== "awaitingPayment")
        return refuse(request, reply, "payment_intent_unexpected_state")
      if (body.outcome === "fail") return refuse(request, reply, "card_declined")

      const { userKey } = purchase
      const { card: paidWith } = body
      if ("cardKey" in paidWith) {
        const isOwn = state.cards.some(
          (saved) => saved.cardKey === paidWith.cardKey && saved.userKey === userKey,
        )
        if (!isOwn) return refuse(request, reply, "resource_missing")
      } else if (paidWith.save) {
        const { brand, last4 } = paidWith
        state.cards.unshift({ cardKey: randomUUID(), userKey, brand, last4 })
      }
      purchase.paidAt = Date.now() + state.approvalMs
      settlePurchases(state)
      return {}
    },
  )
}
