/*
 * Counts what the student already has of an order. Tickets are looked up through their activity
 * and periods through their membership type; a failed lookup is returned as it is, so callers must
 * check the kind before they read the count.
 */
import type { HttpClient } from "../HttpClient"
import { getMembershipType } from "../membership/getMembershipType"
import { getTicketsByActivity } from "../ticket/getTicketsByActivity"
import type { CartTypeDto } from "./ReservationDto"

/**
 * hostKey is an activity's key for tickets and a membership type's key for memberships.
 */
type Order = { type: CartTypeDto; hostKey: string; items: { key: string; name: string }[] }

/** Asks how many tickets or membership periods the student has of those that an order names. */
export const countOrdered =
  ({ type, hostKey, items }: Order) =>
  async (client: HttpClient) => {
    if (type === "ticket") {
      const result = await getTicketsByActivity(hostKey)(client)
      if (result.kind !== "ok") return result
      // Tickets match by name, not by key, so two tickets with one name count as 2 even if the
      // order names it once.
      const isOrdered = (ticket: { name: string }) => items.some(({ name }) => name === ticket.name)
      return { kind: "ok" as const, count: result.tickets.filter(isOrdered).length }
    }

    const result = await getMembershipType(hostKey)(client)
    if (result.kind !== "ok") return result
    // Without details there are no periods, and the count is 0.
    const periods = result.membershipType?.details?.periods ?? {}
    return { kind: "ok" as const, count: items.filter(({ key }) => periods[key]?.alreadyOwned).length }
  }
