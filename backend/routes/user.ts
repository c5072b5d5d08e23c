/*
 * Shows a person's public profile and the companies and departments that the person follows.
 * People come in two kinds: those with an account in the state, and those without one, whose
 * details come from `profileOf` and `isFollower`. The counts in the profile and the two lists use
 * the same helpers, so they agree.
 */
import type { FastifyInstance } from "fastify"

import { keysOf } from "../data/follows"
import { isFollower } from "../data/people"
import { profileOf } from "../data/profiles"
import { personByKey } from "../records/actorRecord"
import { fullCompany } from "../records/companyRecord"
import { partialDepartment } from "../records/departmentRecord"
import { orgNodeBranch } from "../records/orgNodeRecord"
import { notFound } from "../server/ApiError"
import type { PageQuery } from "../server/paging"
import { page } from "../server/paging"

type Key = { Params: { userKey: string } }

export const userRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const accountOf = (userKey: string) => state.accounts.find((account) => account.userKey === userKey)

  // For an account the stored follows decide, so changes to them show up here. For anyone else
  // `isFollower` gives the answer.
  const followedBy = (userKey: string) => {
    const hasAccount = accountOf(userKey) !== undefined
    return state.departments.filter(({ departmentKey }) =>
      hasAccount ? keysOf(state.follows, userKey).has(departmentKey) : isFollower(departmentKey, userKey),
    )
  }

  // A company without a profile is left out even when it is followed, which lowers the count as
  // well.
  const companiesFollowedBy = (userKey: string) =>
    state.companies.filter(
      ({ companyKey, companyProfile }) =>
        companyProfile && keysOf(state.companyFollows, userKey).has(companyKey),
    )

  app.get<Key>("/v5/users/:userKey", async ({ params: { userKey } }) => {
    const person = personByKey(state, userKey)
    if (!person) throw notFound("User")

    const account = accountOf(userKey)
    const student = account?.workspaces.find((workspace) => workspace.type === "student")
    const { bio, instagramUrl, websiteUrl } = account ?? profileOf(userKey)
    // An account without a student workspace gets no node and ends up with an empty branch. It
    // doesn't fall back to `profileOf`, which is meant for people without an account.
    const orgNodeKey = account ? student?.orgNodeKey : profileOf(userKey).orgNodeKey
    const { firstName, lastName, profilePicture } = person
    return {
      userKey,
      firstName,
      lastName,
      profilePicture,
      bio,
      socials: { instagramUrl, websiteUrl },
      companyFollowCount: companiesFollowedBy(userKey).length,
      departmentFollowCount: followedBy(userKey).length,
      verifiedStudentUntil: student?.verifiedStudentUntil ?? null,
      orgNodeBranch: orgNodeKey ? orgNodeBranch(state, orgNodeKey) : [],
    }
  })

  // Two users are involved: `params.userKey` is the one whose follows are listed, and `uid` is the
  // one looking, for whom the records are made.
  app.get<Key & { Querystring: PageQuery }>("/v5/users/:userKey/companies", async ({ params, query, uid }) =>
    page(companiesFollowedBy(params.userKey), query).map((company) => fullCompany(state, uid, company)),
  )

  app.get<Key & { Querystring: PageQuery }>(
    "/v5/users/:userKey/departments",
    async ({ params, query, uid }) =>
      page(followedBy(params.userKey), query).map((department) => partialDepartment(state, uid, department)),
  )
}
