import type { RequestFunction } from "@/services/api/ApiIndex"
import { createSingleSender, type FindAnswer } from "@/services/api/createSingleSender"
import { getTicketsByActivity } from "@/services/api/ticket/getTicketsByActivity"

import { asOpenChange } from "../helpers/asOpenChange"

/** The result names who has got the ticket where it wasn't given by the request itself. */
type Transfer = { kind: string; recipient?: string }
type Ticket = { key: string; activityKey: string }

const findTransfer =
  ({ key, activityKey }: Ticket, recipient: string): FindAnswer<Transfer> =>
  async (client) => {
    const result = await getTicketsByActivity(activityKey)(client)
    if (result.kind !== "ok") return result
    const ticket = result.tickets.find((other) => other.key === key)
    return ticket?.transferredAt || ticket?.emailTransferredAt ? { kind: "ok", recipient } : undefined
  }

/**
 * Gives a ticket away. Where an answer got lost, the next try first looks whether the ticket has gone: the result may
 * thus be that of an earlier try, to somebody else.
 */
export const createTransferSender = (ticket: Ticket) => {
  const sendOnce = createSingleSender<Transfer>()

  return (recipient: string, transfer: RequestFunction<Transfer>): RequestFunction<Transfer> =>
    asOpenChange(sendOnce(ticket.key, transfer, findTransfer(ticket, recipient)))
}
