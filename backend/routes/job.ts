import type { FastifyInstance } from "fastify"

import { notFound } from "../server/ApiError"

/** There are no jobs yet. */
export const jobRoutes = async (app: FastifyInstance) => {
  app.post("/v4/jobs/by-filter", async () => [])
  app.post("/v4/jobs/by-keys", async () => [])
  app.get("/v5/companies/:companyKey/jobs", async () => [])
  app.get("/v4/jobs/saved", async () => [])

  app.get("/v4/jobs/:jobKey", async () => {
    throw notFound("Job")
  })
}
