/*
 * Decides who may scan for an activity, and uses up a ticket at the door. `scanTicket` doesn't
 * check the right to scan, so `mayScan` has to be asked beforehand. A scan reports its outcome as
 * a status instead of throwing when the ticket is no longer good.
 */
import type { State } from "../createState"
import type { Activity } from "../data/activities"
import type { Ticket } from "../data/tickets"
import { activityByKey } from "../records/activityRecord"
import { membershipTypeByKey } from "../records/membershipTypeRecord"
import { leadingMembership, membershipsOf } from "./members"

/** Organisers scan for their own activities, others with a session that was opened for this one. */
export const mayScan = (
  state: State,
  { activityKey, departmentKey, cohostKeys }: Activity,
  userKey: string,
  sessionId: unknown,
) => {
  // A session for another activity doesn't settle the matter: the user's workspaces may still
  // allow the scan.
  if (typeof sessionId === "string" && state.scanSessions.get(sessionId) === activityKey) return true
  const account = state.accounts.find((candidate) => candidate.userKey === userKey)
  // Departments that co-host count as much as the one that owns the activity. An unknown user has
  // no workspaces and is refused.
  return (account?.workspaces ?? []).some(
    (workspace) =>
      workspace.type === "department" && [departmentKey, ...cohostKeys].includes(workspace.departmentKey),
  )
}

/**
 * Gives null when the holder's user key belongs to no account.
 */
const holderOf = (state: State, { holder }: Ticket) => {
  if (!("userKey" in holder)) return { name: holder.name, email: holder.email, type: "email" }
  const account = state.accounts.find(({ userKey }) => userKey === holder.userKey)
  return account
    ? { name: `${account.firstName} ${account.lastName}`, email: account.email, type: "user" }
    : null
}

/**
 * The order decides when several apply: a ticket that was used and later refunded is reported as
 * refunded. Null means that nothing stands against letting the holder in.
 */
const standing = ({ refundedAt, transferredAt, emailTransfer, consumedAt }: Ticket) => {
  if (emailTransfer) return { status: "emailTransferred", statusUpdatedAt: emailTransfer.sentAt }
  if (refundedAt !== null) return { status: "refunded", statusUpdatedAt: refundedAt }
  if (transferredAt !== null) return { status: "transferred", statusUpdatedAt: transferredAt }
  return consumedAt === null ? null : { status: "alreadyConsumed", statusUpdatedAt: consumedAt }
}

/**
 * For information only: a lacking membership shows up as null dates but doesn't stop the scan. The
 * whole list is null when the ticket type requires nothing.
 */
const requiredMemberships = (state: State, ticket: Ticket) => {
  const { holder } = ticket
  const ticketType = state.ticketTypes.find(({ ticketTypeKey }) => ticketTypeKey === ticket.ticketTypeKey)!
  return (
    ticketType.required?.membershipTypeKeys.map((key) => {
      // A holder known only by email has no user key to look memberships up by.
      const held = "userKey" in holder ? membershipsOf(state, holder.userKey, key) : []
      const membership = leadingMembership(held, Date.now())
      return {
        membershipTypeName: membershipTypeByKey(state, key)!.name,
        validFrom: membership?.validFrom ?? null,
        expiredAt: membership?.validTo ?? null,
      }
    }) ?? null
  )
}

/** Lets the holder in, once. */
export const scanTicket = (state: State, ticket: Ticket) => {
  // Has to be read before `consumedAt` is set, or a first scan would report the ticket as already
  // used. A repeated scan keeps the first time and reports it.
  const before = standing(ticket)
  if (!before) ticket.consumedAt = Date.now()
  return {
    ticketPurchaseKey: ticket.ticketKey,
    activityTitle: activityByKey(state, ticket.activityKey)!.title,
    ticketTypeName: state.ticketTypes.find(({ ticketTypeKey }) => ticketTypeKey === ticket.ticketTypeKey)!
      .name,
    claimedAt: ticket.claimedAt,
    ...(before ?? { status: "successfullyConsumed", statusUpdatedAt: ticket.consumedAt }),
    ticketHolder: holderOf(state, ticket),
    requiredMemberships: requiredMemberships(state, ticket),
  }
}
