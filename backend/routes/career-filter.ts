/*
 * Returns the caller's stored career filter, or openCareerFilter when there is none, with a key
 * made from the uid.
 */
import type { FastifyInstance } from "fastify"

import { openCareerFilter } from "../data/careerFilters"

export const careerFilterRoutes = async (app: FastifyInstance) => {
  app.get("/v4/career/filter", async ({ uid }) => ({
    userCareerFilterKey: `career-filter-${uid}`,
    ...(app.state.careerFilters.get(uid) ?? openCareerFilter),
  }))
}
