import type { FastifyInstance } from "fastify"

import { keysOf } from "../data/follows"
import { people } from "../data/people"
import { partialDepartment } from "../records/departmentRecord"
import { orgNodeBranch } from "../records/orgNodeRecord"
import { notFound } from "../server/ApiError"
import type { PageQuery } from "../server/paging"
import { page } from "../server/paging"

type Key = { Params: { userKey: string } }

export const userRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const followedBy = (userKey: string) =>
    state.departments.filter(({ departmentKey }) => keysOf(state.follows, userKey).has(departmentKey))

  app.get<Key>("/v5/users/:userKey", async ({ params: { userKey } }) => {
    const account = state.accounts.find((candidate) => candidate.userKey === userKey)
    const person = account ?? people.find((candidate) => candidate.userKey === userKey)
    if (!person) throw notFound("User")

    const { firstName, lastName, profilePicture } = person
    const student = account?.workspaces.find((workspace) => workspace.type === "student")
    return {
      userKey,
      firstName,
      lastName,
      profilePicture,
      bio: account?.bio ?? null,
      socials: { instagramUrl: account?.instagramUrl ?? null },
      companyFollowCount: 0,
      departmentFollowCount: followedBy(userKey).length,
      verifiedStudentUntil: student?.verifiedStudentUntil ?? null,
      orgNodeBranch: student ? orgNodeBranch(state, student.orgNodeKey) : [],
    }
  })

  app.get("/v5/users/:userKey/companies", async () => [])

  app.get<Key & { Querystring: PageQuery }>(
    "/v5/users/:userKey/departments",
    async ({ params, query, uid }) =>
      page(followedBy(params.userKey), query).map((department) => partialDepartment(state, uid, department)),
  )
}
