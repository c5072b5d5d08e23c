import { randomUUID } from "node:crypto"

import type { TicketAnswer } from "../data/tickets"

type PurchaseStatus =
  "initiated" | "awaitingPayment" | "completed" | "canceledByUser" | "canceledByTimeout" | "validationFailed"

export type ReservedTicket = {
  ticketTypeKey: string
  price: number
  discountMembershipTypeKey: string | null
  answers: TicketAnswer[]
}

export type Order =
  | { type: "ticket"; activityKey: string; tickets: ReservedTicket[] }
  | {
      type: "membership"
      membershipTypeKey: string
      membershipApplicationKey: string | null
      periodKeys: string[]
    }

/** What one press of "reserve" starts. Until it is paid for or ends, it holds its tickets back from others. */
export type Purchase = {
  cartKey: string
  userKey: string
  /** None when the shop refused it. */
  order: Order | null
  sum: number
  currency: string | null
  status: PurchaseStatus
  /** Why the shop won't sell this; told to people and tests, not to the app. */
  refusal: string | null
  /** When the queue has worked it off. */
  settlesAt: number
  /** When an unpaid reservation ends. */
  expiresAt: number | null
  /** When the shop hears that the buyer's bank has approved the payment. */
  paidAt: number | null
  paymentIntent: { clientSecret: string; customerId: string; customerEphemeralKey: string }
}

export const newPurchase = (
  purchase: Pick<Purchase, "userKey" | "order" | "sum" | "currency" | "refusal" | "settlesAt">,
): Purchase => ({
  ...purchase,
  cartKey: randomUUID(),
  status: "initiated",
  expiresAt: null,
  paidAt: null,
  paymentIntent: {
    clientSecret: `pi_${randomUUID()}_secret_${randomUUID()}`,
    customerId: `cus_${purchase.userKey}`,
    customerEphemeralKey: `ek_test_${randomUUID()}`,
  },
})

const isOpen = ({ status }: Purchase) => status === "initiated" || status === "awaitingPayment"

export const reservedTickets = (purchases: Purchase[]) =>
  purchases
    .filter(isOpen)
    .flatMap(({ userKey, order }) =>
      order?.type === "ticket" ? order.tickets.map(({ ticketTypeKey }) => ({ userKey, ticketTypeKey })) : [],
    )
