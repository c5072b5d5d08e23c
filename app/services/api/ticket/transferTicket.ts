import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

/** Gives a ticket to another user of the app. */
export const transferTicket =
  ({ ticketKey, email }: { ticketKey: string; email: string }) =>
  async (client: HttpClient) =>
    readOutcome(await client.post(`/v3/tickets/${pathSegment(ticketKey)}/transfer`, { email }))
