import type { FastifyInstance } from "fastify"

import { notFound } from "../server/ApiError"

/** Nothing is for sale yet. */
export const cartRoutes = async (app: FastifyInstance) => {
  app.get("/v3/stripe/stripe-key", async () => ({ publicStripeKey: "pk_test_local" }))
  app.get("/v3/stripe/cards", async () => [])
  app.get("/v3/activities/activity/:activityKey/discounts-by-code", async () => [])

  app.post("/v3/purchase/init", async () => {
    throw notFound("Sale")
  })
  app.post("/v3/purchase/status", async () => {
    throw notFound("Cart")
  })
}
