import type { Order, Purchase } from "../../../../backend/shop/Purchase"
import { settlePurchases } from "../../../../backend/shop/settlePurchases"
import { Time } from "@/utils/Time"

import { openBackend } from "../../helpers/play/openBackend"
import { type Items, toItems } from "./Items"

export type Host = { type: "ticket" | "membership"; key: string; name: string }

const isOpen = ({ status }: Purchase) => status === "initiated" || status === "awaitingPayment"

/** What is sold in the evenings: free and paid, one and several for each buyer. */
const offers = {
  tickets: {
    "formula-floor": 2,
    "formula-gallery": 2,
    "boat-bridge": 1,
    "boat-first-year": 2,
    "radio-spot": 1,
  },
  periods: [
    { name: "This term", listPrice: 0 },
    { name: "Next term", listPrice: 9000 },
    { name: "Next year", listPrice: 0 },
    { name: "The year after", listPrice: 12000 },
    { name: "The last year", listPrice: 9000 },
  ],
}

/** The local backend, as a shop. */
export const openShop = async () => {
  const { state, answer } = await openBackend()

  const ticketTypes = state.ticketTypes.filter(({ ticketTypeKey }) => ticketTypeKey in offers.tickets)
  const membershipType = state.membershipTypes.find(
    ({ membershipTypeKey }) => membershipTypeKey === "data-member",
  )!
  const [period] = membershipType.periods
  membershipType.required = null
  membershipType.periods = offers.periods.map((offer) => ({
    ...period!,
    ...offer,
    membershipPeriodKey: offer.name,
  }))
  for (const ticketType of ticketTypes)
    Object.assign(ticketType, { startDate: Date.now() - Time.HOUR, allowedSemesters: null })

  const activities = state.activities.filter(({ activityKey }) =>
    ticketTypes.some((ticketType) => ticketType.activityKey === activityKey),
  )
  const hosts: Host[] = [
    ...activities.map(({ activityKey, title }) => ({
      type: "ticket" as const,
      key: activityKey,
      name: title,
    })),
    { type: "membership", key: membershipType.membershipTypeKey, name: membershipType.name },
  ]
  const { tickets, memberships } = state

  const namesOf = (order: Order) =>
    order.type === "membership"
      ? order.periodKeys
      : order.tickets.map(
          ({ ticketTypeKey }) => ticketTypes.find((one) => one.ticketTypeKey === ticketTypeKey)!.name,
        )
  const hostKeyOf = ({ order }: Purchase) =>
    order && (order.type === "ticket" ? order.activityKey : order.membershipTypeKey)

  return {
    hosts,
    answer,
    /** A new evening begins, with nothing sold. */
    reopen() {
      Object.assign(state, {
        purchases: [],
        tickets: [...tickets],
        memberships: [...memberships],
        requests: [],
        processingMs: Time.SECOND,
        approvalMs: 0,
      })
      for (const ticketType of ticketTypes)
        ticketType.maxTicketCountPerUser =
          offers.tickets[ticketType.ticketTypeKey as keyof typeof offers.tickets]
    },
    /** How long it takes over an order. */
    setPace(time: number) {
      state.processingMs = time
    },
    /** How late it hears of payments. */
    setApprovalTime(time: number) {
      state.approvalMs = time
    },
    /** Everybody can have more, however much they have got. */
    liftLimits() {
      for (const ticketType of ticketTypes) ticketType.maxTicketCountPerUser = 100
    },
    /** Ends what has been paid for, and hasn't been handed over, as if nobody had paid. */
    dropPayments() {
      settlePurchases(state)
      for (const purchase of state.purchases)
        if (purchase.status === "awaitingPayment" && purchase.paidAt !== null)
          purchase.status = "canceledByTimeout"
    },
    hasDropped: (clientSecret: string) =>
      state.purchases.some(
        ({ paymentIntent, status }) =>
          paymentIntent.clientSecret === clientSecret && status === "canceledByTimeout",
      ),
    /** What a student has got this evening. */
    boughtBy(userKey: string, host: Host): Items {
      settlePurchases(state)
      const purchases = state.purchases.filter(
        (purchase) =>
          purchase.userKey === userKey && purchase.status === "completed" && hostKeyOf(purchase) === host.key,
      )
      return toItems(purchases.flatMap(({ order }) => namesOf(order!)).map((name) => ({ name, count: 1 })))
    },
    /** What a student's bank has approved, or will approve, and the app has cancelled all the same. */
    paidInVain: (userKey: string) =>
      state.purchases.some(
        ({ paidAt, status, ...purchase }) =>
          purchase.userKey === userKey && paidAt !== null && status === "canceledByUser",
      ),
    isCancelled: (cartKey: string) =>
      state.purchases.some(
        (purchase) => purchase.cartKey === cartKey && purchase.status === "canceledByUser",
      ),
    /** What it holds back for a student. */
    reservationsOf(userKey: string) {
      settlePurchases(state)
      return state.purchases.filter((purchase) => purchase.userKey === userKey && isOpen(purchase))
    },
  }
}

export type Shop = Awaited<ReturnType<typeof openShop>>
