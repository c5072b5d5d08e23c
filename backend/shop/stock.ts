/*
 * Works out what is left of a ticket type and how many a user has, counting afresh from the
 * tickets and purchases in the state at each call. No running number is kept, so marking a ticket
 * as refunded or given away is enough to free its place.
 */
import type { State } from "../createState"
import type { Ticket } from "../data/tickets"
import type { TicketType } from "../data/ticketTypes"
import { reservedTickets } from "./Purchase"

/** Whoever gave a ticket away has made place for its next holder. */
export const isHeld = ({ refundedAt, transferredAt, emailTransfer }: Ticket) =>
  refundedAt === null && transferredAt === null && emailTransfer === null

export const belongsTo = ({ holder }: Ticket, userKey: string) =>
  "userKey" in holder && holder.userKey === userKey

/** Tickets in somebody's hands or reserved for them. */
const takenTickets = (state: State, ticketTypeKey: string) =>
  [
    ...state.tickets
      .filter(isHeld)
      .map((ticket) => ({ ...ticket, userKey: "userKey" in ticket.holder ? ticket.holder.userKey : null })),
    ...reservedTickets(state.purchases),
  ].filter((ticket) => ticket.ticketTypeKey === ticketTypeKey)

/**
 * With 100 tickets, 60 sold elsewhere and 38 taken here, 2 are left. Overselling gives 0, not a
 * negative number.
 */
export const availableCount = (state: State, { ticketTypeKey, ticketCount, soldElsewhere }: TicketType) =>
  Math.max(0, ticketCount - soldElsewhere - takenTickets(state, ticketTypeKey).length)

/**
 * A ticket held by email has a null `userKey`, so it uses stock but counts for no user.
 */
export const countOf = (state: State, userKey: string, ticketTypeKey: string) =>
  takenTickets(state, ticketTypeKey).filter((ticket) => ticket.userKey === userKey).length
