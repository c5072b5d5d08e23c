import type { FastifyInstance } from "fastify"

import { notFound } from "../server/ApiError"

/** No company advertises yet. */
export const companyAdRoutes = async (app: FastifyInstance) => {
  app.get("/v5/company-ads/by-placement", async () => [])

  app.get("/v5/company-ads/:companyAdKey", async () => {
    throw notFound("Company ad")
  })
}
