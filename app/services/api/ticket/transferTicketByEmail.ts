/*
 * Posts the recipient's details for one ticket. The key is split off from the other arguments, so
 * it goes into the path and not into the body.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

type EmailTransferDto = { firstName: string; lastName: string; email: string; foodPreferences: string | null }

/** Has a ticket sent to somebody by e-mail. */
export const transferTicketByEmail =
  ({ ticketKey, ...body }: EmailTransferDto & { ticketKey: string }) =>
  async (client: HttpClient) =>
    readOutcome(await client.post(`/v3/tickets/ticket/${pathSegment(ticketKey)}/email-transfer`, body))
