/*
 * Moves a ticket to another account or to a person known by an email address. Both ways check the
 * old ticket, push a new one for the next holder and then mark the old one as given away, which
 * takes it out of the stock count. The state is changed in place, and the refusals here are thrown
 * before the first change, so a refused transfer leaves the tickets as they were.
 */
import { randomUUID } from "node:crypto"

import type { State } from "../createState"
import type { Ticket } from "../data/tickets"
import { newTicket } from "../data/tickets"
import { ApiError, handledError } from "../server/ApiError"
import { sendMail } from "../identity/mails"
import { membershipTypeByKey } from "../records/membershipTypeRecord"
import { isMember, missingMemberships } from "./members"
import { isForSemester, semesterOf } from "./semester"
import { countOf, isHeld } from "./stock"

const ticketTypeOf = (state: State, ticket: Ticket) =>
  state.ticketTypes.find(({ ticketTypeKey }) => ticketTypeKey === ticket.ticketTypeKey)!

/**
 * A ticket that was refunded, scanned or already passed on stops here, so the same ticket can't be
 * passed on twice.
 */
const checkTransferable = (state: State, ticket: Ticket) => {
  if (!ticketTypeOf(state, ticket).isTransferable || !isHeld(ticket) || ticket.consumedAt !== null) {
    throw new ApiError(400, "This ticket can't be transferred")
  }
}

/** The new holder gets a code of their own, so a copy of the old one opens no door. */
const passOn = (state: State, ticket: Ticket, holder: Ticket["holder"]) => {
  const { ticketTypeKey, activityKey, price, discountMembershipTypeKey, answers } = ticket
  const passed = newTicket({
    ticketTypeKey,
    activityKey,
    price,
    discountMembershipTypeKey,
    answers,
    holder,
  })
  state.tickets.push(passed)
  return passed
}

export const transferToUser = (state: State, ticket: Ticket, email: string) => {
  checkTransferable(state, ticket)
  // The address is trimmed and put in lower case before the search, so accounts must hold theirs
  // in lower case to be found.
  const recipient = state.accounts.find((account) => account.email === email.trim().toLowerCase())
  if (!recipient) throw handledError(0, "There is no such account")
  const { userKey } = recipient
  if ("userKey" in ticket.holder && ticket.holder.userKey === userKey)
    throw new ApiError(400, "The ticket is yours already")

  const ticketType = ticketTypeOf(state, ticket)
  const userSemester = semesterOf(state, userKey)
  if (!isForSemester(ticketType, userSemester)) {
    const { allowedSemesters } = ticketType
    throw handledError(1, "The recipient is in the wrong semester", { userSemester, allowedSemesters })
  }

  const nameOf = (key: string) => ({ membershipTypeName: membershipTypeByKey(state, key)!.name })
  const [missing] = missingMemberships(state, userKey, ticketType.required)
  if (missing) throw handledError(2, "The recipient lacks a required membership", nameOf(missing))
  // The new ticket keeps its price and discount, so the recipient must have the membership that
  // earned it.
  const { discountMembershipTypeKey } = ticket
  if (discountMembershipTypeKey && !isMember(state, userKey, discountMembershipTypeKey))
    throw handledError(
      3,
      "The recipient lacks the membership of the discount",
      nameOf(discountMembershipTypeKey),
    )
  // Reservations count as well: with a limit of 2, one ticket in hand and one reserved are enough
  // to refuse.
  if (countOf(state, userKey, ticketType.ticketTypeKey) >= ticketType.maxTicketCountPerUser)
    throw handledError(4, "The recipient has as many as one may have")

  passOn(state, ticket, { userKey })
  ticket.transferredAt = Date.now()
}

export type EmailRecipient = {
  firstName: string
  lastName: string
  email: string
  foodPreferences: string | null
}

export const transferByEmail = (state: State, userKey: string, ticket: Ticket, recipient: EmailRecipient) => {
  checkTransferable(state, ticket)
  const { firstName, lastName, email, foodPreferences } = recipient
  const { ticketKey } = passOn(state, ticket, { name: `${firstName} ${lastName}`, email, foodPreferences })
  // The mail carries the key of the new ticket, so `passOn` has to come first.
  sendMail(state, { kind: "ticket", to: email, uid: userKey, ticketKey })
  ticket.emailTransfer = { emailTicketTransferKey: randomUUID(), email, sentAt: Date.now() }
}
