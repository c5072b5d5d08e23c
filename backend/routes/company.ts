import type { FastifyInstance } from "fastify"

import { notFound } from "../server/ApiError"

/** No company has joined yet. */
export const companyRoutes = async (app: FastifyInstance) => {
  app.post("/v4/companies/by-filter", async () => [])
  app.post("/v4/companies/by-keys", async () => [])
  app.post("/v4/companies/search", async () => [])
  app.get("/v4/companies/followed", async () => [])
  app.get("/v4/companies/follow-count", async () => ({ count: 0 }))

  app.get("/v5/companies/:companyKey", async () => {
    throw notFound("Company")
  })
}
