import type { FastifyInstance } from "fastify"

import { ticketRecord } from "../records/ticketRecord"
import { handledError, notFound } from "../server/ApiError"
import { object, text } from "../server/schemas"
import { belongsTo } from "../shop/stock"

export const ticketRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const ticketsOf = (userKey: string) => state.tickets.filter((ticket) => belongsTo(ticket, userKey))

  /** Those for activities that aren't over. */
  app.get("/v4/tickets", async ({ uid }) =>
    ticketsOf(uid)
      .map((ticket) => ticketRecord(state, uid, ticket))
      .filter(({ activityEndDate }) => activityEndDate > Date.now()),
  )

  app.get<{ Querystring: { activityKey: string } }>(
    "/v4/tickets/by-activity",
    { schema: { querystring: object({ activityKey: text }) } },
    async ({ query, uid }) =>
      ticketsOf(uid)
        .filter(({ activityKey }) => activityKey === query.activityKey)
        .map((ticket) => ticketRecord(state, uid, ticket)),
  )

  app.get("/v5/email-ticket-transfers/:emailTicketTransferKey", async () => {
    throw notFound("Ticket transfer")
  })

  app.put(
    "/v3/activities/:activityKey/consume-ticket",
    { config: { access: "optional" }, schema: { body: object({ ticketPurchaseKey: text }) } },
    async () => {
      throw handledError(0, "Unknown ticket")
    },
  )
}
