import type { FastifyInstance } from "fastify"

import { partialActivity } from "../records/activityRecord"
import { partialDepartment } from "../records/departmentRecord"
import { partialMembershipType } from "../records/membershipTypeRecord"
import { anyText, object } from "../server/schemas"

export const searchRoutes = async (app: FastifyInstance) => {
  const { state } = app

  app.post<{ Body: { searchString: string } }>(
    "/v5/search",
    { schema: { body: object({ searchString: anyText }) } },
    async ({ body, uid }) => {
      const wanted = body.searchString.trim().toLowerCase()
      const activities = state.activities.filter(({ title }) => title.toLowerCase().includes(wanted))
      const departments = state.departments.filter(({ name }) => name.toLowerCase().includes(wanted))
      const membershipTypes = state.membershipTypes.filter(({ name }) => name.toLowerCase().includes(wanted))
      return {
        activities: { hits: activities.map((activity) => partialActivity(state, uid, activity)) },
        companies: { hits: [] },
        departments: { hits: departments.map((department) => partialDepartment(state, uid, department)) },
        membershipTypes: { hits: membershipTypes.map((type) => partialMembershipType(state, uid, type)) },
        offers: { hits: [] },
      }
    },
  )
}
