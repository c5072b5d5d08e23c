import { randomUUID } from "node:crypto"

import type { FastifyInstance } from "fastify"

import type { State } from "../createState"
import type { StatusUpdate } from "../data/membershipApplications"
import { newInvitation, statusUpdate } from "../data/membershipApplications"
import { userByEmail } from "../identity/IdentityUser"
import { activityByKey } from "../records/activityRecord"
import { membershipTypeByKey, openApplication } from "../records/membershipTypeRecord"
import { notFound } from "../server/ApiError"
import { anyText, object, oneOf, orNull, partial, text, wholeNumber } from "../server/schemas"
import { availableCount } from "../shop/stock"

type TicketTypeChanges = {
  price?: number
  available?: number
  opensInSeconds?: number
  closesInSeconds?: number
}
type Review = { email: string; membershipTypeKey: string; status: StatusUpdate["status"] } & Partial<
  Pick<StatusUpdate, "note" | "needsMoreInfoReason">
>

const seconds = { type: "number" }
const duration = wholeNumber(0, 3_600_000)

/** What organisers and time would do: `/control/ticket-types`, `/control/purchases`, `/control/memberships` ... */
export const shopControlRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const userKeyOf = (email: string) => {
    const user = userByEmail(state.identityUsers, email)
    if (!user) throw notFound("User")
    return user.uid
  }

  /** What a ticket costs, how many are left, and when the sale begins and ends, in seconds from now. */
  app.patch<{ Params: { ticketTypeKey: string }; Body: TicketTypeChanges }>(
    "/ticket-types/:ticketTypeKey",
    {
      schema: {
        body: partial({
          price: wholeNumber(0, 1e6),
          available: wholeNumber(0, 1e6),
          opensInSeconds: seconds,
          closesInSeconds: seconds,
        }),
      },
    },
    async ({ params, body: { price, available, opensInSeconds, closesInSeconds } }) => {
      const ticketType = state.ticketTypes.find(({ ticketTypeKey }) => ticketTypeKey === params.ticketTypeKey)
      if (!ticketType) throw notFound("Ticket type")
      if (price !== undefined) ticketType.price = price
      if (available !== undefined) {
        const held = ticketType.ticketCount - ticketType.soldElsewhere - availableCount(state, ticketType)
        ticketType.ticketCount = ticketType.soldElsewhere + held + available
      }
      if (opensInSeconds !== undefined) ticketType.startDate = Date.now() + opensInSeconds * 1000
      if (closesInSeconds !== undefined) ticketType.endDate = Date.now() + closesInSeconds * 1000
      return ticketType
    },
  )

  app.get("/tickets", async () => state.tickets)
  app.post<{ Params: { ticketKey: string } }>("/tickets/:ticketKey/refund", async ({ params }) => {
    const ticket = state.tickets.find(({ ticketKey }) => ticketKey === params.ticketKey)
    if (!ticket) throw notFound("Ticket")
    ticket.refundedAt = Date.now()
    return ticket
  })

  /** With the reason for each refusal. */
  app.get("/purchases", async () => state.purchases)
  /** How long the shop takes over each purchase from now on, and how long after a payment it hears of it. */
  app.patch<{ Body: Partial<Pick<State, "processingMs" | "approvalMs">> }>(
    "/purchases",
    { schema: { body: partial({ processingMs: duration, approvalMs: duration }) } },
    async ({ body }) => {
      Object.assign(state, body)
      return body
    },
  )
  /** Has the shop be done with all that it works on. */
  app.post("/purchases/finish", async () => {
    for (const purchase of state.purchases) {
      if (purchase.status === "initiated") purchase.settlesAt = Date.now()
    }
    return {}
  })
  /** Ends the reservations that wait for a payment, as if their time had run out. */
  app.post("/purchases/expire", async () => {
    for (const purchase of state.purchases) {
      if (purchase.status === "awaitingPayment") purchase.expiresAt = Date.now()
    }
    return {}
  })

  /** Lets people without an account scan at the door: the link is `ticketScanner/{activityKey}/{sessionId}`. */
  app.post<{ Body: { activityKey: string } }>(
    "/scan-sessions",
    { schema: { body: object({ activityKey: text }) } },
    async ({ body: { activityKey } }) => {
      if (!activityByKey(state, activityKey)) throw notFound("Activity")
      const sessionId = randomUUID()
      state.scanSessions.set(sessionId, activityKey)
      return { sessionId }
    },
  )

  /** What the department decides about a student's application. */
  app.post<{ Body: Review }>(
    "/memberships/review",
    {
      schema: {
        body: {
          ...partial({
            email: anyText,
            membershipTypeKey: text,
            status: oneOf("awaiting_completion", "rejected", "needs_more_info"),
            note: orNull(text),
            needsMoreInfoReason: orNull(oneOf("answers", "other")),
          }),
          required: ["email", "membershipTypeKey", "status"],
        },
      },
    },
    async ({ body: { email, membershipTypeKey, status, ...more } }) => {
      const application = openApplication(state, userKeyOf(email), membershipTypeKey)
      if (!application) throw notFound("Application")
      application.statusUpdates.push(statusUpdate(status, more))
      return application
    },
  )

  /** Without an address the invitation is for whoever opens `membershipInvite/{key}` first. */
  app.post<{ Body: { membershipTypeKey: string; email: string | null } }>(
    "/memberships/invite",
    { schema: { body: object({ membershipTypeKey: text, email: orNull(anyText) }) } },
    async ({ body: { membershipTypeKey, email } }) => {
      if (!membershipTypeByKey(state, membershipTypeKey)) throw notFound("Membership type")
      const invitation = newInvitation(randomUUID(), membershipTypeKey, email && userKeyOf(email))
      state.membershipApplications.push(invitation)
      return invitation
    },
  )
}
