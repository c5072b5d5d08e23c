import type { FastifyInstance } from "fastify"

import { notFound } from "../server/ApiError"

/** No department offers memberships yet. */
export const membershipRoutes = async (app: FastifyInstance) => {
  app.get("/v4/membership-types/feed", async () => [])
  app.get("/v4/membership-types/owned", async () => [])
  app.get("/v4/membership-types/applications", async () => [])
  app.get("/v4/membership-types/by-department/:departmentKey", async () => [])
  app.post("/v4/search/membership-types", async () => [])

  app.get("/v4/membership-types/:membershipTypeKey", async () => {
    throw notFound("Membership type")
  })
}
