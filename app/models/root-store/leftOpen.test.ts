/*
 * Checks that values which depend on the time change by themselves in a store that is left open,
 * without new data. `open` fills a root store from a fake environment in the evening, and each
 * case watches one value in an `autorun` while ten hours are skipped. The last test loads the
 * calendar again on the next morning instead.
 */
import { autorun } from "mobx"

import { studentDto } from "@/services/api/account/accountDto.fixture"
import { activityDto } from "@/services/api/activity/activityDto.fixture"
import { ticketDto } from "@/services/api/ticket/ticketDto.fixture"
import { ticketMapper } from "@/services/api/ticket/ticketMapper"
import { Time } from "@/utils/Time"

import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { initialState } from "./initialState"
import type { RootStore } from "./RootStore"
import { RootStoreModel } from "./RootStoreModel"

/**
 * Months count from 0, so 4 is May. The end is at 2:00, after midnight, and ten hours after the
 * start it is 8:00, past that end and on a new day.
 */
const evening = new Date(2026, 4, 11, 22)
const [start, end] = [evening.getTime(), evening.getTime() + 4 * Time.HOUR]
const workspaces = studentDto.workspaces.map((workspace) => ({ ...workspace, verifiedStudentUntil: end }))
const notification = {
  ...{ notificationKey: "ball", createdAt: start, eventType: "activity_created", isRead: false, image: null },
  ...{ metadata: { activityKey: "ball", activityTitle: "Ball" }, fallbackMessage: "", fallbackPath: "" },
}

const open = async () => {
  const { environment } = fakeEnvironment({
    "get /v4/account": () => ({ data: { ...studentDto, workspaces } }),
    "get /v4/notifications": () => ({ data: [notification] }),
    "get /v5/activity-calendar": () => ({
      data: [{ ...activityDto({ startDate: start, endDate: end }), hasTickets: true }],
    }),
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  rootStore.ticketStore.addTickets([ticketMapper(ticketDto("ticket", { activityEndDate: end }))])
  await rootStore.accountService.getAccount()
  await rootStore.notificationStore.getNotifications()
  await rootStore.activityStore.getCalendarFeed()
  return rootStore
}

// `nextTick` and `queueMicrotask` stay real, so that awaited work can go on while the faked timers
// stand still.
beforeEach(() => jest.useFakeTimers({ now: start, doNotFake: ["nextTick", "queueMicrotask"] }))
afterEach(() => jest.useRealTimers())

test.each<[string, (rootStore: RootStore) => unknown, unknown, unknown]>([
  ["a ticket's status", ({ ticketStore }) => ticketStore.tickets[0]!.status, "consumable", "expired"],
  [
    "a student's verification",
    ({ accountService }) => accountService.account!.studentAppWorkspace!.isVerifiedStudent,
    true,
    false,
  ],
  [
    "a notification's age",
    ({ notificationStore }) => notificationStore.notificationList[0]!.timeSinceCreated,
    "<1m",
    "10h",
  ],
  [
    "the calendar's first day",
    ({ activityStore }) => activityStore.calendarFeed[0],
    expect.objectContaining({ formattedStartDate: "Mon 11 May" }),
    expect.objectContaining({ formattedStartDate: "Tue 12 May" }),
  ],
  [
    "whether the calendar is yesterday's",
    ({ activityStore }) => activityStore.isCalendarOutdated(),
    false,
    true,
  ],
])("%s follows the clock while the app is left open overnight", async (_, read, before, after) => {
  const rootStore = await open()
  const answers: unknown[] = []
  // `autorun` answers once right away and again when something observable that it has read
  // changes. A value that read the clock unobserved would leave a single answer, and the first and
  // last would be the same.
  const stop = autorun(() => answers.push(read(rootStore)))
  jest.setSystemTime(start + 10 * Time.HOUR)
  // Setting the system time runs no timers. The minute after it lets those fire that are due, and
  // brings the notification's age to ten hours and one minute, shown as `10h`.
  jest.advanceTimersByTime(Time.MINUTE)
  stop()
  expect([answers[0], answers.at(-1)]).toEqual([before, after])
})

test("a calendar that is loaded on the new day begins with it", async () => {
  const { activityStore } = await open()
  jest.setSystemTime(start + 10 * Time.HOUR)
  // No timer is advanced here and nothing observes the value, so the answer has to be right for a
  // plain call too.
  expect(activityStore.isCalendarOutdated()).toBe(true)
  await activityStore.refreshCalendarFeed()
  expect(activityStore.isCalendarOutdated()).toBe(false)
})
