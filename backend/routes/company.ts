/*
 * Serves companies by filter, key, name or follow, and keeps track of whom a user follows and is
 * connected to. Lists start from listed(), while companyByKey searches all companies and throws
 * for an unknown key. Follows and connections are separate stores of the same form, both changed
 * through switchOn and switchOff. The by-filter route also stores the filter it is sent, which the
 * route in career-filter.ts then returns.
 */
import type { FastifyInstance } from "fastify"

import type { CareerFilterDto } from "../../app/services/api/career-filter/CareerFilterDto"
import { openCareerFilter, suitsFilter } from "../data/careerFilters"
import { keysOf, type KeysByUser } from "../data/follows"
import { flatCompany, fullCompany } from "../records/companyRecord"
import { notFound } from "../server/ApiError"
import type { PageQuery } from "../server/paging"
import { page } from "../server/paging"
import { anyText, list, object, orNull, text } from "../server/schemas"

type Key = { Params: { companyKey: string } }
type QrKey = { Params: { companyKey: string; companyQrKey: string } }
type Keys = { Body: { companyKeys: string[] } }

const keysSchema = { schema: { body: object({ companyKeys: list(text) }) } }

export const companyRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const companyByKey = (key: string) => {
    const company = state.companies.find(({ companyKey }) => companyKey === key)
    if (!company) throw notFound("Company")
    return company
  }

  /** Companies without a profile are in no list. */
  const listed = () => state.companies.filter(({ companyProfile }) => companyProfile)
  // A followed company without a profile stays in the store but shows neither in the list nor in
  // the count, since both come from here.
  const followed = (userKey: string) =>
    listed().filter(({ companyKey }) => keysOf(state.companyFollows, userKey).has(companyKey))

  const switchOn = (keysByUser: KeysByUser, userKey: string, companyKeys: string[]) => {
    // The map looks up each key before the first add, so one unknown key throws and nothing is
    // stored. If "a" exists and "x" does not, sending both leaves "a" unfollowed too.
    companyKeys.map(companyByKey).forEach(({ companyKey }) => keysOf(keysByUser, userKey).add(companyKey))
    return {}
  }
  const switchOff = (keysByUser: KeysByUser, userKey: string, companyKeys: string[]) => {
    // There is no lookup here, unlike in switchOn, so a key without a company raises no not-found
    // error.
    companyKeys.forEach((companyKey) => keysOf(keysByUser, userKey).delete(companyKey))
    return {}
  }

  app.post<{ Querystring: PageQuery; Body: CareerFilterDto | undefined }>(
    "/v4/companies/by-filter",
    async ({ query, body, uid }) => {
      // The body is laid over openCareerFilter and not over the stored filter, so a field left out
      // goes back to its open value. A request without a body uses what was stored before and
      // changes nothing.
      if (body) state.careerFilters.set(uid, { ...openCareerFilter, ...body })
      const filter = state.careerFilters.get(uid) ?? openCareerFilter
      const companies = listed().filter((company) => suitsFilter(company, filter))
      // Paging comes after the filter, so that a page is cut from matching companies, and records
      // are built for that page alone.
      return page(companies, query).map((company) => flatCompany(state, uid, company))
    },
  )

  // Keys that match no listed company are skipped without an error. The answer follows the order
  // of the state, not that of the keys sent.
  app.post<Keys>("/v4/companies/by-keys", keysSchema, async ({ body, uid }) =>
    listed()
      .filter(({ companyKey }) => body.companyKeys.includes(companyKey))
      .map((company) => flatCompany(state, uid, company)),
  )

  app.post<{ Body: { searchString: string } }>(
    "/v4/companies/search",
    { schema: { body: object({ searchString: anyText }) } },
    async ({ body, uid }) => {
      // Prepared once for the whole search. A search of nothing but spaces trims to an empty
      // string, which each name includes, so it returns all listed companies.
      const wanted = body.searchString.trim().toLowerCase()
      return listed()
        .filter(({ name }) => name.toLowerCase().includes(wanted))
        .map((company) => flatCompany(state, uid, company))
    },
  )

  app.get("/v4/companies/followed", async ({ uid }) =>
    followed(uid).map((company) => flatCompany(state, uid, company)),
  )
  app.get("/v4/companies/follow-count", async ({ uid }) => ({ count: followed(uid).length }))

  app.put<Keys>("/v4/companies/follow", keysSchema, async ({ body, uid }) =>
    switchOn(state.companyFollows, uid, body.companyKeys),
  )
  app.put<Keys>("/v4/companies/unfollow", keysSchema, async ({ body, uid }) =>
    switchOff(state.companyFollows, uid, body.companyKeys),
  )
  app.put<{ Body: { companies: { companyKey: string; companyQrKey: string | null }[] } }>(
    "/v4/companies/connect",
    {
      schema: {
        body: object({ companies: list(object({ companyKey: text, companyQrKey: orNull(text) })) }),
      },
    },
    async ({ body, uid }) =>
      switchOn(
        state.companyConnections,
        uid,
        body.companies.map(({ companyKey }) => companyKey),
      ),
  )
  app.put<Keys>("/v4/companies/disconnect", keysSchema, async ({ body, uid }) =>
    switchOff(state.companyConnections, uid, body.companyKeys),
  )

  app.get<Key>("/v5/companies/:companyKey", async ({ params, uid }) =>
    fullCompany(state, uid, companyByKey(params.companyKey)),
  )

  /** Codes that begin with "old" have run out. */
  app.get<QrKey>("/v4/companies/:companyKey/company-qr/:companyQrKey", async ({ params }) => {
    // Called for its not-found error alone; the company that it returns is not needed.
    companyByKey(params.companyKey)
    return { isActive: !params.companyQrKey.startsWith("old") }
  })
  app.put<QrKey>("/v4/companies/:companyKey/company-qr/:companyQrKey/register-scan", async ({ params }) => {
    companyByKey(params.companyKey)
    return {}
  })
}
