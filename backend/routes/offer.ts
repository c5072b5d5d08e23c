import type { FastifyInstance } from "fastify"

import { notFound } from "../server/ApiError"

/** There are no offers yet. */
export const offerRoutes = async (app: FastifyInstance) => {
  app.post("/v5/offers/by-filter", async () => [])
  app.post("/v5/companies/:companyKey/offers", async () => [])
  app.post("/v5/departments/:departmentKey/offers", async () => [])
  app.get("/v5/offers/saved", async () => [])

  app.get("/v5/offers/:offerKey", async () => {
    throw notFound("Offer")
  })
}
