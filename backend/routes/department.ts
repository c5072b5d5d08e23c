/*
 * Serves departments to the signed-in user: one by key, the followed ones, a search, and the
 * people who follow one. Following is recorded twice, as a set of keys for each user in
 * `state.follows` and as `followerCount` on the department, and `setFollowing` keeps the two in
 * step. The list of followers is drawn from `people` and `isFollower` instead.
 */
import type { FastifyInstance } from "fastify"

import { keysOf } from "../data/follows"
import { isFollower, people } from "../data/people"
import { fullDepartment, partialDepartment } from "../records/departmentRecord"
import { orgNodeBranch } from "../records/orgNodeRecord"
import { notFound } from "../server/ApiError"
import { listOf, pageAfter } from "../server/paging"
import { anyText, list, object, text } from "../server/schemas"

type Key = { Params: { departmentKey: string } }

export const departmentRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const departmentByKey = (key: string) => {
    const department = state.departments.find(({ departmentKey }) => departmentKey === key)
    if (!department) throw notFound("Department")
    return department
  }

  // The keys are looked up before the loop starts, so one unknown key fails the request and
  // changes nothing.
  const setFollowing = (userKey: string, departmentKeys: string[], isFollowing: boolean) => {
    const followed = keysOf(state.follows, userKey)
    for (const department of departmentKeys.map(departmentByKey)) {
      const { departmentKey } = department
      // Skips what is already as wished, so the count moves once even for a repeated key:
      // following `["a", "a"]` adds 1, not 2.
      if (followed.has(departmentKey) === isFollowing) continue
      department.followerCount += isFollowing ? 1 : -1
      if (isFollowing) followed.add(departmentKey)
      else followed.delete(departmentKey)
    }
    return {}
  }

  // Gives the departments in the order of `state.departments`, not in the order in which they were
  // followed.
  const followed = (userKey: string) =>
    state.departments.filter(({ departmentKey }) => keysOf(state.follows, userKey).has(departmentKey))

  app.get<Key>("/v3/departments/department/:departmentKey", async ({ params, uid }) => {
    const department = departmentByKey(params.departmentKey)
    const { orgNodeKey } = department.orgNode
    return {
      ...fullDepartment(state, uid, department),
      orgNodeKey,
      orgNodeBranch: orgNodeBranch(state, orgNodeKey),
    }
  })

  app.get("/v3/departments/followed", async ({ uid }) =>
    followed(uid).map((department) => partialDepartment(state, uid, department)),
  )

  app.get("/v3/departments/follow-count", async ({ uid }) => ({ count: followed(uid).length }))

  app.post<{ Body: { departmentKeys: string[] } }>(
    "/v3/departments/follow",
    { schema: { body: object({ departmentKeys: list(text) }) } },
    async ({ body, uid }) => setFollowing(uid, body.departmentKeys, true),
  )

  // The keys come in the query, under either spelling of the name. A key given under both does no
  // harm, since `setFollowing` skips the second.
  app.delete<{ Querystring: Record<string, unknown> }>("/v3/departments/follow", async ({ query, uid }) =>
    setFollowing(uid, [...listOf(query.departmentKeys), ...listOf(query["departmentKeys[]"])], false),
  )

  app.get<Key & { Querystring: { cursor?: string; limit?: string } }>(
    "/v5/departments/:departmentKey/followers",
    async ({ params, query }) => {
      // Looked up first so that an unknown key is answered with "not found" and not with an empty
      // page.
      const { departmentKey } = departmentByKey(params.departmentKey)
      const followers = people.filter(({ userKey }) => isFollower(departmentKey, userKey))
      return pageAfter(followers, ({ userKey }) => userKey === query.cursor, query)
    },
  )

  app.post<{ Body: { searchString: string } }>(
    "/v4/search/departments",
    { schema: { body: object({ searchString: anyText }) } },
    async ({ body, uid }) => {
      // An empty search, or one of spaces, matches every department, since each name includes the
      // empty string.
      const wanted = body.searchString.trim().toLowerCase()
      return state.departments
        .filter(({ name }) => name.toLowerCase().includes(wanted))
        .map((department) => partialDepartment(state, uid, department))
    },
  )
}
