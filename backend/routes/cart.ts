/*
 * Takes orders for tickets and memberships, reports how a purchase stands, cancels it, and serves
 * discount codes and stored cards. The init route files a purchase in state.purchases whether or
 * not the order was accepted, and answers with a cartKey that the status and cancel routes take.
 * The schemas settle the shape of an order, then takeOrder compares the client's sum and currency
 * with the shop's. Carts and cards are looked up by key and uid together, so another user's count
 * as not found.
 */
import type { FastifyInstance } from "fastify"

import { ApiError, notFound } from "../server/ApiError"
import { anyText, flag, list, object, oneOf, orNull, text } from "../server/schemas"
import type { MembershipPayload } from "../shop/orderMemberships"
import { orderMemberships } from "../shop/orderMemberships"
import type { TicketPayload } from "../shop/orderTickets"
import { orderTickets } from "../shop/orderTickets"
import { InvalidOrder } from "../shop/prices"
import type { Purchase } from "../shop/Purchase"
import { newPurchase } from "../shop/Purchase"
import { membershipAnswers } from "./membershipAnswers"

type Sum = { calculatedSum: number; currency: string | null }
/**
 * The type decides which payload belongs to it, which lets takeOrder pass the payload on without a
 * cast.
 */
type Body =
  { type: "ticket"; payload: TicketPayload & Sum } | { type: "membership"; payload: MembershipPayload & Sum }
type Cart = { cartKey: string; type: "ticket" | "membership" }

/**
 * A bare set of properties rather than a schema, so that both payloads below can spread it into
 * their own object.
 */
const sum = { calculatedSum: { type: "integer" }, currency: orNull(text) }

const discount = object({
  discount: { type: "number" },
  discountType: oneOf("fixed", "percentage"),
  membershipTypeDiscountKey: orNull(text),
  discountCodeKey: orNull(text),
  discountCode: orNull(text),
})

const question = { id: text, index: { type: "integer" }, question: text }
const option = object({
  id: text,
  index: { type: "integer" },
  label: text,
  priceIncrement: { type: "integer" },
})
/**
 * In JSON Schema oneOf demands exactly one match. The single type value in each branch keeps the
 * branches apart.
 */
const ticketAnswer = {
  oneOf: [
    object({ ...question, type: oneOf("FREE_TEXT"), isRequired: flag, answer: anyText }),
    object({ ...question, type: oneOf("CHECKBOX"), priceIncrement: { type: "integer" }, isChecked: flag }),
    object({
      ...question,
      type: oneOf("MULTI_CHOICE"),
      isRequired: flag,
      options: list(option),
      selectedOption: option,
    }),
  ],
}

/**
 * minItems is laid over the list schema, so an order without tickets fails validation and never
 * reaches takeOrder.
 */
const requestedTickets = {
  ...list(
    object({ ticketTypeKey: text, discount: orNull(discount), requestedInfoAnswers: list(ticketAnswer) }),
  ),
  minItems: 1,
}

const initBody = {
  oneOf: [
    object({ type: oneOf("ticket"), payload: object({ ...sum, activityKey: text, requestedTickets }) }),
    object({
      type: oneOf("membership"),
      payload: object({
        ...sum,
        membershipTypeKey: text,
        membershipApplicationKey: orNull(text),
        requestedPeriods: list(object({ membershipPeriodKey: text, discount: { type: "null" } })),
        answers: membershipAnswers,
      }),
    }),
  ],
}

const cart = object({ cartKey: text, type: oneOf("ticket", "membership") })

export const cartRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const purchaseOf = (userKey: string, cartKey: string) => {
    const purchase = state.purchases.find(
      (candidate) => candidate.cartKey === cartKey && candidate.userKey === userKey,
    )
    if (!purchase) throw notFound("Cart")
    return purchase
  }

  // Turns a refusal into data: an InvalidOrder becomes its message beside a null order, so that
  // init can still store the purchase. Other errors are thrown on and fail the request. One of
  // order and refusal is always null.
  const takeOrder = (userKey: string, { type, payload }: Body): Pick<Purchase, "order" | "refusal"> => {
    try {
      const { order, sum, currency } =
        type === "ticket" ? orderTickets(state, userKey, payload) : orderMemberships(state, userKey, payload)
      const { calculatedSum } = payload
      // The sums must be equal: if the shop arrives at 150 and the client sent 100, the refusal
      // reads "It costs 150, not 100".
      if (calculatedSum !== sum) throw new InvalidOrder(`It costs ${sum}, not ${calculatedSum}`)
      // A free order has no currency, so a sum of 0 must come with null, and 0 sent along with a
      // currency is refused.
      if (payload.currency !== (sum === 0 ? null : currency)) throw new InvalidOrder("Wrong currency")
      return { order, refusal: null }
    } catch (error) {
      if (error instanceof InvalidOrder) return { order: null, refusal: error.message }
      throw error
    }
  }

  /** Reserves at once, so the last ticket goes to whoever came first. The status tells how it went. */
  app.post<{ Body: Body }>("/v3/purchase/init", { schema: { body: initBody } }, async ({ body, uid }) => {
    // There is no await between taking the order and the push below, so no other request in this
    // process can come in between. An await here would break that. processingMs is read now, so a
    // later change of it leaves this purchase's settlesAt alone.
    const purchase = newPurchase({
      ...takeOrder(uid, body),
      userKey: uid,
      sum: body.payload.calculatedSum,
      currency: body.payload.currency,
      settlesAt: Date.now() + state.processingMs,
    })
    state.purchases.push(purchase)
    return { cartKey: purchase.cartKey }
  })

  app.post<{ Body: Cart }>("/v3/purchase/status", { schema: { body: cart } }, async ({ body, uid }) => {
    // The outcome is read from status, as error is null in each answer. The payment fields are
    // filled only while a payment is awaited.
    const { status, paymentIntent } = purchaseOf(uid, body.cartKey)
    return {
      status,
      error: null,
      paymentIntentParams:
        status === "awaitingPayment"
          ? {
              stripeCustomerId: paymentIntent.customerId,
              stripeCustomerEphemeralKey: paymentIntent.customerEphemeralKey,
              paymentIntentClientSecret: paymentIntent.clientSecret,
            }
          : null,
    }
  })

  app.put<{ Body: Cart }>("/v3/purchase/cancel", { schema: { body: cart } }, async ({ body, uid }) => {
    const purchase = purchaseOf(uid, body.cartKey)
    // Only a completed purchase is an error. One that has ended in another way keeps its status
    // and gets the same empty answer, so a second cancel changes nothing.
    if (purchase.status === "completed") throw new ApiError(400, "The purchase is complete")
    if (purchase.status === "initiated" || purchase.status === "awaitingPayment") {
      purchase.status = "canceledByUser"
    }
    return {}
  })

  // Case and outer spaces in the query do not matter: " Spring10 " finds the code "SPRING10". An
  // unknown code gives an empty list, not an error.
  app.get<{ Params: { activityKey: string }; Querystring: { code: string } }>(
    "/v3/activities/activity/:activityKey/discounts-by-code",
    { schema: { querystring: object({ code: anyText }) } },
    async ({ params, query }) =>
      state.discountCodes
        .filter(
          ({ activityKey, code }) =>
            activityKey === params.activityKey && code.toLowerCase() === query.code.trim().toLowerCase(),
        )
        .map(({ discountCodeKey, discount, discountType, ticketTypeKeys }) => ({
          discountCodeKey,
          discount,
          discountType,
          ticketTypeKeys,
        })),
  )

  app.get("/v3/stripe/stripe-key", async () => ({ publicStripeKey: "pk_test_local" }))

  app.get("/v3/stripe/cards", async ({ uid }) =>
    state.cards
      .filter(({ userKey }) => userKey === uid)
      .map(({ cardKey, brand, last4 }) => ({ cardKey, brand, last4 })),
  )

  app.delete<{ Params: { cardKey: string } }>("/v3/stripe/cards/card/:cardKey", async ({ params, uid }) => {
    const card = state.cards.find(({ cardKey, userKey }) => cardKey === params.cardKey && userKey === uid)
    if (!card) throw notFound("Card")
    // The card was just found in this same array, so indexOf cannot give -1, and splice removes
    // that one card in place.
    state.cards.splice(state.cards.indexOf(card), 1)
    return {}
  })
}
