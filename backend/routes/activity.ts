/*
 * Serves the activity calendar, single activities, the saved ones, a department's upcoming ones
 * and a title search, and takes questions about an activity. The list routes start from one sorted
 * copy of the shared state, filter it and map the rest through partialActivity, while the route
 * for a single activity returns fullActivity. Routes with an activityKey resolve it through
 * findActivity first, so an unknown key ends in a not-found error before anything changes.
 */
import { randomUUID } from "node:crypto"

import type { FastifyInstance } from "fastify"

import { keysOf } from "../data/follows"
import type { Activity } from "../data/activities"
import { branchOf } from "../data/orgNodes"
import { activityByKey, fullActivity, partialActivity } from "../records/activityRecord"
import { ApiError, notFound } from "../server/ApiError"
import { pageAfter } from "../server/paging"
import { anyText, object, text } from "../server/schemas"

type Key = { Params: { activityKey: string } }
type CalendarQuery = {
  limit?: string
  lastActivity?: string
  leastStartDate?: string
  leastEndDate?: string
}

export const activityRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const findActivity = (key: string) => {
    const activity = activityByKey(state, key)
    if (!activity) throw notFound("Activity")
    return activity
  }
  // toSorted returns a new array, so state.activities keeps its own order. The earliest start
  // comes first, and activities with equal starts stay in the order of the state.
  const inOrder = () => state.activities.toSorted((one, other) => one.startDate - other.startDate)
  const hostsOf = ({ departmentKey, cohostKeys }: Activity) => [departmentKey, ...cohostKeys]

  /** A calendar holds what the student's own organisations and those that they follow are up to. */
  const isInCalendarOf = (userKey: string) => {
    const account = state.accounts.find((candidate) => candidate.userKey === userKey)
    const student = account?.workspaces.find((workspace) => workspace.type === "student")
    // Without an account or a student workspace the branch is empty, so no department counts as
    // own and the calendar rests on follows alone.
    const branch = student ? branchOf(student.orgNodeKey).map(({ orgNodeKey }) => orgNodeKey) : []
    const own = state.departments.filter(({ orgNode }) => branch.includes(orgNode.orgNodeKey))
    // Built once per call, outside the returned predicate, so that the account and departments are
    // not searched again for each activity.
    const keys = new Set([
      ...keysOf(state.follows, userKey),
      ...own.map(({ departmentKey }) => departmentKey),
    ])
    return (activity: Activity) => hostsOf(activity).some((key) => keys.has(key))
  }

  app.get<{ Querystring: CalendarQuery }>("/v5/activity-calendar", async ({ query, uid }) => {
    // Query values are strings, hence the "0" defaults and Number below. Both bounds must hold:
    // with 100 and 200, an activity from 150 to 180 is dropped and one from 150 to 250 stays.
    const { leastStartDate = "0", leastEndDate = "0", lastActivity } = query
    const wanted = inOrder()
      .filter(isInCalendarOf(uid))
      .filter(
        ({ startDate, endDate }) => startDate >= Number(leastStartDate) && endDate >= Number(leastEndDate),
      )
    // Paging follows the sort and the filters, so lastActivity is looked for among the activities
    // that this calendar holds.
    return pageAfter(wanted, ({ activityKey }) => activityKey === lastActivity, query).map((activity) =>
      partialActivity(state, uid, activity),
    )
  })

  app.get<Key>("/v3/activities/activity/:activityKey", async ({ params, uid }) =>
    fullActivity(state, uid, findActivity(params.activityKey)),
  )

  app.post<Key>("/v3/activities/activity/:activityKey/save", async ({ params, uid }) => {
    keysOf(state.savedActivities, uid).add(findActivity(params.activityKey).activityKey)
    return {}
  })

  app.delete<Key>("/v3/activities/activity/:activityKey/save", async ({ params, uid }) => {
    keysOf(state.savedActivities, uid).delete(findActivity(params.activityKey).activityKey)
    return {}
  })

  app.get("/v5/activities/saved", async ({ uid }) =>
    inOrder()
      .filter(({ activityKey }) => keysOf(state.savedActivities, uid).has(activityKey))
      .map((activity) => partialActivity(state, uid, activity)),
  )

  // Upcoming goes by the end date, so an activity that has begun but not ended is still listed.
  // Cohosts count as well as the department itself.
  app.get<{ Params: { departmentKey: string } }>(
    "/v5/departments/:departmentKey/upcoming-activities",
    async ({ params, uid }) =>
      inOrder()
        .filter(
          (activity) => hostsOf(activity).includes(params.departmentKey) && activity.endDate > Date.now(),
        )
        .map((activity) => partialActivity(state, uid, activity)),
  )

  app.post<{ Body: { searchString: string } }>(
    "/v5/search/activities",
    { schema: { body: object({ searchString: anyText }) } },
    async ({ body, uid }) =>
      inOrder()
        .filter(({ title }) => title.toLowerCase().includes(body.searchString.trim().toLowerCase()))
        .map((activity) => partialActivity(state, uid, activity)),
  )

  app.post<Key & { Body: { question: string } }>(
    "/v3/activities/activity/:activityKey/questions",
    { schema: { body: object({ question: text }) } },
    async ({ params, body: { question } }) => {
      const { questions, questionsActivated } = findActivity(params.activityKey)
      if (!questionsActivated) throw new ApiError(400, "This activity takes no questions")
      // The answer stays null until `/answers` in control-post.ts finds the question by its text
      // and fills in both answer fields.
      questions.push({ question, answer: null, createdAt: Date.now(), answerUpdatedAt: null })
      return JSON.stringify(randomUUID())
    },
  )
}
