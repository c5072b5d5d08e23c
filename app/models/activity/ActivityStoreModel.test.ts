/** @jest-environment node */
import { when } from "mobx"

import { setUpBackendStores } from "../helpers/setUpBackendStores"

// Jest hoists this call above the imports, so the fixture is in place before the stores load the
// provider. For the same reason the factory fetches it itself instead of using something imported
// here.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const CALENDAR = "/student-app/v5/activity-calendar"

const backend = setUpBackendStores()

/**
 * Hands back the root store as well, since some tests follow a department through its sibling
 * store.
 */
const open = async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  return { rootStore, activityStore: rootStore.activityStore }
}

test("the calendar comes page by page, and a refresh replaces it without forgetting its activities", async () => {
  const { activityStore } = await open()
  // The second call finds the status pending and returns without a request, so the two together
  // load one page of five.
  await Promise.all([activityStore.getCalendarFeed(), activityStore.getCalendarFeed()])
  expect(activityStore.calendar).toHaveLength(5)
  // The next page adds to the first, because the flags of the activities already held stay set.
  await activityStore.getCalendarFeed()
  const { activityCount } = activityStore
  expect(activityCount).toBeGreaterThan(5)

  // Only a reply that succeeds touches the calendar, so a refused refresh leaves the error status
  // and all the activities where they were.
  await backend.control.replyWith({ method: "GET", path: CALENDAR, status: 400 })
  await activityStore.refreshCalendarFeed()
  expect([activityStore.getCalendarStatus, activityStore.calendar.length]).toEqual(["error", activityCount])

  // An empty first page takes the old activities out of the calendar but not out of the map, hence
  // no feed and an unchanged count.
  await backend.control.replyWith({ method: "GET", path: CALENDAR, body: [] })
  await activityStore.refreshCalendarFeed()
  expect(activityStore).toMatchObject({ calendarFeed: [], activityCount, onLastPage: true })
  // An ordinary load would stop at the last page. A refresh goes past that check, and a full reply
  // opens the paging again.
  await activityStore.refreshCalendarFeed()
  expect(activityStore.onLastPage).toBe(false)

  const queries = (await backend.control.requests(CALENDAR)).map(({ query }) => query)
  // One limit per request: the small first page, the second page, then the refused, the empty and
  // the full refresh. The doubled first call would show here as an extra "5".
  expect(queries.map(({ limit }) => limit)).toEqual(["5", "10", "10", "10", "10"])
  expect(queries.map(({ lastActivity }) => Boolean(lastActivity))).toEqual([false, true, false, false, false])
})

test("a page with an activity that can't be read isn't taken for the last one", async () => {
  const { activityStore } = await open()
  // Five items arrive for a limit of five, though none can be read. Paging counts what was
  // received, so more pages are still expected.
  await backend.control.replyWith({ method: "GET", path: CALENDAR, body: Array(5).fill({}) })
  await activityStore.getCalendarFeed()
  expect(activityStore).toMatchObject({ activityCount: 0, onLastPage: false, getCalendarStatus: "done" })
})

test("the calendar goes on after a page that can't be read, instead of beginning anew", async () => {
  const { activityStore } = await open()
  // With nothing but a key, these can't become activities, yet the last key still has to mark
  // where the next page begins.
  const body = ["first", "second", "third", "fourth", "fifth"].map((activityKey) => ({ activityKey }))
  await backend.control.replyWith({ method: "GET", path: CALENDAR, body })
  await activityStore.getCalendarFeed()
  await activityStore.getCalendarFeed()
  const [, next] = await backend.control.requests(CALENDAR)
  expect(next?.query.lastActivity).toBe("fifth")
})

test("following a department refreshes the calendar, and leaving one doesn't", async () => {
  const { rootStore, activityStore } = await open()
  const { departmentStore } = rootStore
  await departmentStore.getDepartment("fyris-robotik")
  const robotics = departmentStore.departmentByKey("fyris-robotik")!
  await robotics.toggleFollowing()
  // The refresh isn't part of what toggleFollowing is awaited for here, so the test waits for its
  // result and fails after 20 seconds without one.
  await when(() => activityStore.hasCalendar, { timeout: 20_000 })

  // Clears the record of the first press, so that the count below belongs to the second one alone.
  await backend.control.forgetRequests()
  await robotics.toggleFollowing()
  expect(await backend.control.requests(CALENDAR)).toHaveLength(0)
})

test("a department that is followed while the calendar loads comes into it as well", async () => {
  const { rootStore, activityStore } = await open()
  await rootStore.departmentStore.getDepartment("fyris-robotik")
  // The prepared reply serves one request only. As it is empty, activities can only come from
  // another load after it.
  await backend.control.replyWith({ method: "GET", path: CALENDAR, body: [], delayMs: 500 })
  const load = activityStore.getCalendarFeed()
  await rootStore.departmentStore.departmentByKey("fyris-robotik")!.toggleFollowing()
  // Proves that the department was followed while the first load was still running; otherwise the
  // test would show nothing.
  expect(activityStore.getCalendarStatus).toBe("pending")
  await load
  await when(() => activityStore.hasCalendar, { timeout: 20_000 })
})

test("a department's next activity comes first, whichever was seen first", async () => {
  const { activityStore } = await open()
  await activityStore.getActivityByKey("club-night")
  // "club-night" is already first in the map by now, so only sorting by start can put "open-stage"
  // before it.
  await activityStore.getActivitiesByDepartment("klubb-kajplats")
  const activities = activityStore.activitiesByDepartment("klubb-kajplats")
  expect(activities.map(({ key }) => key).slice(0, 2)).toEqual(["open-stage", "club-night"])
})

test("a saved activity shows at once, and not if the server refuses", async () => {
  const { activityStore } = await open()
  await activityStore.getActivityByKey("club-night")
  const activity = activityStore.activityByKey("club-night")!
  expect(activity.details?.host?.key).toBe("klubb-kajplats")

  const path = "/student-app/v3/activities/activity/club-night/save"
  // Read before the press, because it decides which request the press will send and is the value
  // to return to.
  const { isSaved } = activity
  await backend.control.replyWith({ method: isSaved ? "DELETE" : "POST", path, status: 400 })
  // Not awaited yet, so that the next line sees the change before the server has answered.
  const press = activity.toggleSaveActivity()
  expect(activity.isSaved).toBe(!isSaved)
  await press
  expect(activity.isSaved).toBe(isSaved)

  await activity.toggleSaveActivity()
  // Loading the activity again brings the server's own view, which shows that the second press was
  // really stored there.
  await activityStore.getActivityByKey("club-night")
  expect(activity.isSaved).toBe(!isSaved)
})

test("a slow reply to an earlier search doesn't bring back what was cleared", async () => {
  const { activityStore } = await open()
  await activityStore.search("hackathon")
  expect(activityStore.searchResult.map(({ key }) => key)).toEqual(["hackathon"])
  // Left running while the empty search clears the list, and awaited only afterwards, so that its
  // reply has a chance to bring something back.
  const search = activityStore.search("klubb")
  await activityStore.search("")
  await search
  expect(activityStore.searchResult).toEqual([])
})
