import type { FastifyInstance } from "fastify"

import { handledError, notFound } from "../server/ApiError"
import { object, text } from "../server/schemas"

/** Nobody has bought a ticket yet. */
export const ticketRoutes = async (app: FastifyInstance) => {
  app.get("/v4/tickets", async () => [])
  app.get("/v4/tickets/by-activity", async () => [])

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
