import type { HttpClient } from "../HttpClient"
import { getTicketsByActivity } from "../ticket/getTicketsByActivity"

type TicketOrder = { activityKey: string; ticketNames: string[]; knownTicketKeys: string[] }

/** Looks whether the student has got the tickets of an order, besides those from before. */
export const findOrderedTickets =
  ({ activityKey, ticketNames, knownTicketKeys }: TicketOrder) =>
  async (client: HttpClient) => {
    const result = await getTicketsByActivity(activityKey)(client)
    if (result.kind !== "ok") return result
    const received = result.tickets.filter(
      ({ key, name }) => ticketNames.includes(name) && !knownTicketKeys.includes(key),
    )
    return received.length >= ticketNames.length ? result : undefined
  }
