import type { FastifyInstance } from "fastify"

/** Nobody has narrowed the filter down yet. */
export const careerFilterRoutes = async (app: FastifyInstance) => {
  app.get("/v4/career/filter", async ({ uid }) => ({
    userCareerFilterKey: `career-filter-${uid}`,
    areas: null,
    employeeCounts: [],
    employmentTypes: [],
    industries: [],
    perkKeys: [],
    workModels: [],
  }))
}
