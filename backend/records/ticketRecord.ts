/*
 * Builds the record of one ticket for its holder by joining it with its activity, its ticket type
 * and the holder's memberships. Name, description and transferability come from the ticket type,
 * the dates of use and transfer from the ticket itself. The activity and the ticket type must both
 * still exist.
 */
import type { TicketDto } from "../../app/services/api/ticket/ticketMapper"
import type { State } from "../createState"
import type { Ticket } from "../data/tickets"
import { memberStatus, membershipsOf } from "../shop/members"
import { activityByKey, currencyOf, locationRecord } from "./activityRecord"
import { membershipTypeByKey } from "./membershipTypeRecord"

/** The holder's memberships that the ticket asks for or was cheaper with. */
const attachedMemberships = (state: State, userKey: string, keys: string[]) => {
  // The holder must have an account in the state, since the name is printed on each membership.
  const { firstName, lastName } = state.accounts.find((account) => account.userKey === userKey)!
  return keys.flatMap((key) => {
    const { name, logo } = membershipTypeByKey(state, key)!
    // Takes the first membership of this type that hasn't expired, so a pending one counts as
    // well. If there is none, flatMap adds nothing for the key.
    return membershipsOf(state, userKey, key)
      .filter((membership) => memberStatus(membership, Date.now()) !== "expired")
      .slice(0, 1)
      .map(({ validFrom, validTo }) => ({
        name,
        logoUrl: logo.thumbnail256.url,
        memberName: `${firstName} ${lastName}`,
        validFrom,
        expiredAt: validTo,
      }))
  })
}

export const ticketRecord = (state: State, userKey: string, ticket: Ticket) => {
  const activity = activityByKey(state, ticket.activityKey)!
  const { name, description, isTransferable, required } = state.ticketTypes.find(
    ({ ticketTypeKey }) => ticketTypeKey === ticket.ticketTypeKey,
  )!
  // A set, because the same membership type may be both required and the reason for the discount,
  // and should then appear once.
  const membershipTypeKeys = new Set([
    ...(required?.membershipTypeKeys ?? []),
    ...(ticket.discountMembershipTypeKey ? [ticket.discountMembershipTypeKey] : []),
  ])
  // A ticket that involves no membership types has null for memberships, while one whose
  // memberships have all expired has an empty list. The currency is null for a free ticket without
  // answers and is otherwise that of the activity's department. The price is the one stored on the
  // ticket, not the ticket type's current price.
  return {
    ticketKey: ticket.ticketKey,
    activityKey: activity.activityKey,
    activityTitle: activity.title,
    activityCoverImage: activity.coverImage,
    activityStartDate: activity.startDate,
    activityEndDate: activity.endDate,
    activityLocation: locationRecord(activity),
    claimedAt: ticket.claimedAt,
    consumedAt: ticket.consumedAt,
    refundedAt: ticket.refundedAt,
    transferredAt: ticket.transferredAt,
    emailTransferredAt: ticket.emailTransfer?.sentAt ?? null,
    emailTransferredTo: ticket.emailTransfer?.email ?? null,
    isTransferable,
    name,
    description,
    price: ticket.price,
    currency: ticket.price === 0 && ticket.answers.length === 0 ? null : currencyOf(state, activity),
    memberships:
      membershipTypeKeys.size > 0 ? attachedMemberships(state, userKey, [...membershipTypeKeys]) : null,
    requestedInfoAnswers: ticket.answers.length > 0 ? ticket.answers : null,
  } satisfies TicketDto
}
