import type { FastifyInstance } from "fastify"

import { notFound } from "../server/ApiError"

/** Nothing has happened yet that anyone should hear of. */
export const notificationRoutes = async (app: FastifyInstance) => {
  app.get("/v4/notifications", async () => [])
  app.get("/v3/notifications/unglanced-count", async () => ({ count: 0 }))
  app.put("/v3/notifications/mark-all-as-read", async () => ({}))
  app.put("/v3/notifications/last-glanced-at", async () => ({}))

  app.get("/v3/notifications/:notificationKey", async () => {
    throw notFound("Notification")
  })
}
