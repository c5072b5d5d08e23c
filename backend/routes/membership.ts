/*
 * Shows students the membership types with their own standing in each, and makes them members when
 * the registry knows them. The list, search and department routes go through records, which builds
 * one partial record per type for the calling user and leaves the filtering to the route. A single
 * type goes through findType and gets the full record instead. The sync route is the one that
 * writes, adding to state.memberships.
 */
import { randomUUID } from "node:crypto"

import type { FastifyInstance } from "fastify"

import type { MembershipType } from "../data/membershipTypes"
import { registryMember } from "../data/registryMembers"
import { fullMembershipType } from "../records/fullMembershipTypeRecord"
import { membershipTypeByKey, partialMembershipType } from "../records/membershipTypeRecord"
import { ApiError, handledError, notFound } from "../server/ApiError"
import type { PageQuery } from "../server/paging"
import { page } from "../server/paging"
import { anyText, object, oneOf, text } from "../server/schemas"
import { isMember } from "../shop/members"

type TypeKey = { Params: { membershipTypeKey: string } }
/**
 * 182 days in milliseconds, 15,724,800,000, to be added to Date.now().
 */
const HALF_A_YEAR = 182 * 24 * 3600 * 1000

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
      // A search for " Law " becomes "law" and is compared with lowercased names. Blanks alone
      // leave nothing to look for, which every name includes, so the whole list comes back.
      const wanted = body.searchString.trim().toLowerCase()
      return records(uid).filter(({ name }) => name.toLowerCase().includes(wanted))
    },
  )

  const findType = (key: string) => {
    const type = membershipTypeByKey(state, key)
    if (!type) throw notFound("Membership type")
    return type
  }

  // Fastify prefers fixed paths to parameters, so "feed", "owned" and "applications" don't arrive
  // here as keys.
  app.get<TypeKey>("/v4/membership-types/:membershipTypeKey", async ({ params, uid }) =>
    fullMembershipType(state, uid, findType(params.membershipTypeKey)),
  )

  app.post<{ Body: { membershipTypeKey: string; metadata: { source: string; personalNumber: string } } }>(
    "/v3/memberships/sync",
    {
      schema: {
        body: object({
          membershipTypeKey: text,
          metadata: object({ source: oneOf("montania", "memlist", "unicore"), personalNumber: text }),
        }),
      },
    },
    async ({ body: { membershipTypeKey, metadata }, uid }) => {
      // An unknown type ends in findType's not-found error before the sources are compared.
      if (findType(membershipTypeKey).source !== metadata.source) throw new ApiError(400, "Wrong source")
      const member = registryMember(membershipTypeKey, metadata.personalNumber)
      if (!member) throw handledError(0, "The registry knows no such member")
      // Syncing again while already a member still answers {} but adds nothing, and the existing
      // validity isn't prolonged.
      if (!isMember(state, uid, membershipTypeKey)) {
        state.memberships.push({
          membershipKey: randomUUID(),
          membershipTypeKey,
          userKey: uid,
          membershipPeriodKey: null,
          memberNumber: member.memberNumber,
          validFrom: Date.now(),
          validTo: Date.now() + HALF_A_YEAR,
        })
      }
      return {}
    },
  )
}
