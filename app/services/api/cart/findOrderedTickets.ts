import type { HttpClient } from "../HttpClient"
import { getTicketsByActivity } from "../ticket/getTicketsByActivity"

type TicketOrder = { activityKey: string; ticketNames: string[] }

/**
 * Asks for the student's tickets before an order, so that `find` can tell those of the order from them. Neither what
 * the app has loaded nor the phone's clock could.
 */
export const findOrderedTickets = ({ activityKey, ticketNames }: TicketOrder) => {
  const getTickets = getTicketsByActivity(activityKey)

  return async (client: HttpClient) => {
    const before = await getTickets(client)
    if (before.kind !== "ok") return before
    const knownKeys = before.tickets.map(({ key }) => key)

    const find = async (client: HttpClient) => {
      const result = await getTickets(client)
      if (result.kind !== "ok") return result
      const received = result.tickets.filter(
        ({ key, name }) => ticketNames.includes(name) && !knownKeys.includes(key),
      )
      return received.length >= ticketNames.length ? result : undefined
    }
    return { kind: "ok" as const, find }
  }
}
