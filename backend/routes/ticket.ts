/*
 * Lists a user's tickets, passes them on to others and scans them at the door. The routes of an
 * owner start from `ticketsOf`, which narrows the shared list to that user, while the scan routes
 * search the whole list and rely on `mayScan`. Transfers and scans change the ticket objects in
 * the state, so the helpers here return those objects and not copies.
 */
import type { FastifyInstance, FastifyRequest } from "fastify"

import { activityByKey } from "../records/activityRecord"
import { ticketRecord } from "../records/ticketRecord"
import { ApiError, handledError, notFound } from "../server/ApiError"
import { isEmail } from "../server/isEmail"
import { anyText, object, orNull, text } from "../server/schemas"
import { mayScan, scanTicket } from "../shop/scanTicket"
import { belongsTo } from "../shop/stock"
import type { EmailRecipient } from "../shop/transferTicket"
import { transferByEmail, transferToUser } from "../shop/transferTicket"

type Scan = { Params: { activityKey: string }; Body: { ticketPurchaseKey: string } }
type Key = { Params: { ticketKey: string } }

export const ticketRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const ticketsOf = (userKey: string) => state.tickets.filter((ticket) => belongsTo(ticket, userKey))

  // Someone else's ticket gives the same 404 as a key that doesn't exist, because the search
  // covers the user's own tickets alone.
  const ownTicket = (userKey: string, key: string) => {
    const ticket = ticketsOf(userKey).find(({ ticketKey }) => ticketKey === key)
    if (!ticket) throw notFound("Ticket")
    return ticket
  }

  /** Those for activities that aren't over. */
  app.get("/v4/tickets", async ({ uid }) =>
    ticketsOf(uid)
      .map((ticket) => ticketRecord(state, uid, ticket))
      .filter(({ activityEndDate }) => activityEndDate > Date.now()),
  )

  // Tickets for activities that are over are included here, unlike in the full list above.
  app.get<{ Querystring: { activityKey: string } }>(
    "/v4/tickets/by-activity",
    { schema: { querystring: object({ activityKey: text }) } },
    async ({ query, uid }) =>
      ticketsOf(uid)
        .filter(({ activityKey }) => activityKey === query.activityKey)
        .map((ticket) => ticketRecord(state, uid, ticket)),
  )

  app.post<Key & { Body: { email: string } }>(
    "/v3/tickets/:ticketKey/transfer",
    { schema: { body: object({ email: anyText }) } },
    async ({ params, body, uid }) => {
      transferToUser(state, ownTicket(uid, params.ticketKey), body.email)
      return {}
    },
  )

  // `additionalProperties: false` refuses a body with unknown fields. It works this way because
  // the server turns off Fastify's default of silently removing them.
  app.post<Key & { Body: EmailRecipient }>(
    "/v3/tickets/ticket/:ticketKey/email-transfer",
    {
      schema: {
        body: {
          ...object({ firstName: text, lastName: text, email: anyText, foodPreferences: orNull(text) }),
          additionalProperties: false,
        },
      },
    },
    async ({ params, body, uid }) => {
      if (!isEmail(body.email)) throw new ApiError(400, "The email address is not valid")
      transferByEmail(state, uid, ownTicket(uid, params.ticketKey), body)
      return {}
    },
  )

  app.get<{ Params: { emailTicketTransferKey: string } }>(
    "/v5/email-ticket-transfers/:emailTicketTransferKey",
    async ({ params: { emailTicketTransferKey } }) => {
      // Tickets without an email transfer stay in the mapped list as empty entries, hence the `?.`
      // in the search.
      const transfer = state.tickets
        .map(({ emailTransfer }) => emailTransfer)
        .find((candidate) => candidate?.emailTicketTransferKey === emailTicketTransferKey)
      if (!transfer) throw notFound("Ticket transfer")
      return { emailTicketTransferKey, email: transfer.email }
    },
  )

  // The checks go from activity to permission to ticket, so a caller who may not scan gets a 401
  // before any ticket is looked up. Without a token `uid` is empty, and the session header is what
  // `mayScan` has left to go by.
  const ticketAtTheDoor = ({ params, body, headers, uid }: FastifyRequest<Scan>) => {
    const activity = activityByKey(state, params.activityKey)
    if (!activity) throw notFound("Activity")
    if (!mayScan(state, activity, uid, headers["x-scan-session-id"])) throw new ApiError(401, "Unauthorized")

    // The body calls it `ticketPurchaseKey`, but it is compared with `ticketKey`.
    const ticket = state.tickets.find(({ ticketKey }) => ticketKey === body.ticketPurchaseKey)
    // Both failures are sent with status 400; the app tells them apart by the code, 0 or 1.
    if (!ticket) throw handledError(0, "Unknown ticket")
    if (ticket.activityKey !== activity.activityKey) throw handledError(1, "A ticket for another activity")
    return ticket
  }
  // `as const` keeps the type at "optional"; as a plain string it wouldn't fit the route config.
  const scan = {
    config: { access: "optional" as const },
    schema: { body: object({ ticketPurchaseKey: anyText }) },
  }

  app.put<Scan>("/v3/activities/:activityKey/consume-ticket", scan, async (request) =>
    scanTicket(state, ticketAtTheDoor(request)),
  )

  // Clears the time whatever it held, so a repeated undo succeeds too.
  app.put<Scan>("/v3/activities/:activityKey/undo-consume-ticket", scan, async (request) => {
    ticketAtTheDoor(request).consumedAt = null
    return {}
  })
}
