import type { State } from "../createState"
import type { Ticket } from "../data/tickets"
import type { TicketType } from "../data/ticketTypes"

/** Whoever gave a ticket away has made place for its next holder. */
export const isHeld = ({ refundedAt, transferredAt, emailTransfer }: Ticket) =>
  refundedAt === null && transferredAt === null && emailTransfer === null

export const belongsTo = ({ holder }: Ticket, userKey: string) =>
  "userKey" in holder && holder.userKey === userKey

export const availableCount = (state: State, { ticketTypeKey, ticketCount, soldElsewhere }: TicketType) => {
  const held = state.tickets.filter((ticket) => ticket.ticketTypeKey === ticketTypeKey && isHeld(ticket))
  return Math.max(0, ticketCount - soldElsewhere - held.length)
}

export const countOf = (state: State, userKey: string, ticketTypeKey: string) =>
  state.tickets.filter(
    (ticket) => ticket.ticketTypeKey === ticketTypeKey && isHeld(ticket) && belongsTo(ticket, userKey),
  ).length
