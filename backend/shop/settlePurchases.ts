/*
 * Moves purchases along by the clock and hands over what was bought. No timer runs here:
 * `settlePurchases` compares stored times with `now`, so a purchase is only as current as the last
 * call.
 */
import { randomUUID } from "node:crypto"

import type { State } from "../createState"
import { statusUpdate } from "../data/membershipApplications"
import { newTicket } from "../data/tickets"
import { membershipsOf } from "./members"
import type { Order, Purchase } from "./Purchase"

/** A little longer than the app gives its users, so that the app's own end comes first. */
const RESERVATION = 6 * 60 * 1000

const handOverMemberships = (
  state: State,
  userKey: string,
  order: Extract<Order, { type: "membership" }>,
) => {
  const { membershipTypeKey, membershipApplicationKey, periodKeys } = order
  const { periods } = state.membershipTypes.find((type) => type.membershipTypeKey === membershipTypeKey)!
  // Somebody with an earlier membership of this type keeps its number; otherwise 12 stored
  // memberships give 5012. It is set before the loop adds any, so all periods of an order share
  // it.
  const memberNumber =
    membershipsOf(state, userKey, membershipTypeKey)[0]?.memberNumber ?? 5000 + state.memberships.length

  for (const period of periods.filter(({ membershipPeriodKey }) =>
    periodKeys.includes(membershipPeriodKey),
  )) {
    const { membershipPeriodKey, validFrom, validTo } = period
    state.memberships.push({
      membershipKey: randomUUID(),
      membershipTypeKey,
      userKey,
      membershipPeriodKey,
      memberNumber,
      validFrom: validFrom ?? Date.now(),
      validTo,
    })
  }
  state.membershipApplications
    .find((application) => application.membershipApplicationKey === membershipApplicationKey)
    ?.statusUpdates.push(statusUpdate("completed"))
}

/**
 * Doesn't look at the status, so a second call would hand everything over again. `settlePurchases`
 * calls it only for purchases that are still open.
 */
export const completePurchase = (state: State, purchase: Purchase) => {
  const { userKey, order } = purchase
  purchase.status = "completed"
  if (!order) return
  if (order.type === "membership") return handOverMemberships(state, userKey, order)
  const { activityKey, tickets } = order
  state.tickets.push(...tickets.map((ticket) => newTicket({ ...ticket, activityKey, holder: { userKey } })))
}

/** Moves each purchase to where it stands by now: worked off, handed over or run out. */
export const settlePurchases = (state: State, now = Date.now()) => {
  for (const purchase of state.purchases) {
    if (purchase.status === "initiated" && now >= purchase.settlesAt) {
      // A refused order fails, a free one completes without payment, and the rest wait. Their time
      // runs from `settlesAt`, not from this call.
      if (!purchase.order) purchase.status = "validationFailed"
      else if (purchase.sum <= 0) completePurchase(state, purchase)
      else Object.assign(purchase, { status: "awaitingPayment", expiresAt: purchase.settlesAt + RESERVATION })
    }
    // What has just begun to await payment goes on in the same pass, so after a long pause an
    // initiated purchase can time out or complete at once.
    if (purchase.status !== "awaitingPayment") continue
    // Once `paidAt` is set, `expiresAt` no longer counts, even if it passes first.
    if (purchase.paidAt === null) {
      if (now >= purchase.expiresAt!) purchase.status = "canceledByTimeout"
    } else if (now >= purchase.paidAt) completePurchase(state, purchase)
  }
}
