import type { FastifyInstance } from "fastify"

import type { MembershipType } from "../data/membershipTypes"
import { partialMembershipType } from "../records/membershipTypeRecord"
import { notFound } from "../server/ApiError"
import type { PageQuery } from "../server/paging"
import { page } from "../server/paging"
import { anyText, object } from "../server/schemas"

export const membershipRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const records = (userKey: string, types: MembershipType[] = state.membershipTypes) =>
    types.map((type) => partialMembershipType(state, userKey, type))

  app.get<{ Querystring: PageQuery }>("/v4/membership-types/feed", async ({ query, uid }) =>
    page(records(uid), query),
  )
  app.get("/v4/membership-types/owned", async ({ uid }) =>
    records(uid).filter(({ memberDetails }) => memberDetails),
  )
  app.get("/v4/membership-types/applications", async ({ uid }) =>
    records(uid).filter(({ application }) => application),
  )
  app.get<{ Params: { departmentKey: string } }>(
    "/v4/membership-types/by-department/:departmentKey",
    async ({ params, uid }) =>
      records(uid).filter(({ department }) => department.departmentKey === params.departmentKey),
  )
  app.post<{ Body: { searchString: string } }>(
    "/v4/search/membership-types",
    { schema: { body: object({ searchString: anyText }) } },
    async ({ body, uid }) => {
      const wanted = body.searchString.trim().toLowerCase()
      return records(uid).filter(({ name }) => name.toLowerCase().includes(wanted))
    },
  )

  app.get("/v4/membership-types/:membershipTypeKey", async () => {
    throw notFound("Membership type")
  })
}
