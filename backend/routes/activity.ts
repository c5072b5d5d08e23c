import type { FastifyInstance } from "fastify"

import { keysOf } from "../data/follows"
import { fullActivity, partialActivity } from "../records/activityRecord"
import { notFound } from "../server/ApiError"
import { pageAfter } from "../server/paging"
import { anyText, object } from "../server/schemas"

type Key = { Params: { activityKey: string } }
type CalendarQuery = {
  limit?: string
  lastActivity?: string
  leastStartDate?: string
  leastEndDate?: string
}

export const activityRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const activityByKey = (key: string) => {
    const activity = state.activities.find(({ activityKey }) => activityKey === key)
    if (!activity) throw notFound("Activity")
    return activity
  }
  const inOrder = () => state.activities.toSorted((one, other) => one.startDate - other.startDate)

  app.get<{ Querystring: CalendarQuery }>("/v5/activity-calendar", async ({ query, uid }) => {
    const { leastStartDate = "0", leastEndDate = "0", lastActivity } = query
    const wanted = inOrder().filter(
      ({ startDate, endDate }) => startDate >= Number(leastStartDate) && endDate >= Number(leastEndDate),
    )
    return pageAfter(wanted, ({ activityKey }) => activityKey === lastActivity, query).map((activity) =>
      partialActivity(state, uid, activity),
    )
  })

  app.get<Key>("/v3/activities/activity/:activityKey", async ({ params, uid }) =>
    fullActivity(state, uid, activityByKey(params.activityKey)),
  )

  app.post<Key>("/v3/activities/activity/:activityKey/save", async ({ params, uid }) => {
    keysOf(state.savedActivities, uid).add(activityByKey(params.activityKey).activityKey)
    return {}
  })

  app.delete<Key>("/v3/activities/activity/:activityKey/save", async ({ params, uid }) => {
    keysOf(state.savedActivities, uid).delete(activityByKey(params.activityKey).activityKey)
    return {}
  })

  app.get("/v5/activities/saved", async ({ uid }) =>
    inOrder()
      .filter(({ activityKey }) => keysOf(state.savedActivities, uid).has(activityKey))
      .map((activity) => partialActivity(state, uid, activity)),
  )

  app.get<{ Params: { departmentKey: string } }>(
    "/v5/departments/:departmentKey/upcoming-activities",
    async ({ params, uid }) =>
      inOrder()
        .filter(
          ({ departmentKey, endDate }) => departmentKey === params.departmentKey && endDate > Date.now(),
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
}
