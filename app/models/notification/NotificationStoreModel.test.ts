/*
 * Runs the notification store inside a real root store against a fake environment whose replies
 * the tests choose per request. Much of it is about order: a held reply keeps one request open
 * while others finish, which shows what the store does with an answer that has gone stale. The
 * tests change the responders between calls, so a request gets the reply that was set when it was
 * made. Pages hold 20 notifications, and the counts in the tests follow from that.
 */
import type { NotificationDto } from "@/services/api/notification/notificationMapper"
import { logger } from "@/utils/logger/LoggerIndex"
import { crashReporter } from "@/platform/crashReporter/crashReporter"

import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

/**
 * The default event and its metadata belong together, so a test that changes eventType has to give
 * fitting metadata too, unless it wants them refused.
 */
const notificationDto = (
  notificationKey: string,
  fields: Partial<NotificationDto> = {},
): NotificationDto => ({
  notificationKey,
  createdAt: "2026-03-01T12:00:00.000Z",
  eventType: "activity_created",
  metadata: { activityKey: "a", activityTitle: "Ball" },
  fallbackMessage: "A new event",
  fallbackPath: "activityDetail/a",
  image: null,
  isRead: false,
  ...fields,
})

const LIST = "get /v4/notifications"

const open = (responders: Parameters<typeof fakeEnvironment>[0] = {}) => {
  const fake = fakeEnvironment(responders)
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  return { ...fake, store: rootStore.notificationStore }
}

/**
 * Loads the first page, so the list has begun and a later getNewNotifications takes its quiet
 * path. With fewer than 20 notifications that page is also the last.
 */
const openWith = async (dtos: NotificationDto[], responders: Parameters<typeof fakeEnvironment>[0] = {}) => {
  const opened = open({ [LIST]: () => ({ data: dtos }), ...responders })
  await opened.store.getNotifications()
  return opened
}

beforeEach(() => {
  // Failed requests and refused snapshots are part of these tests, so what they report is
  // silenced.
  jest.spyOn(logger, "error").mockImplementation()
  jest.spyOn(logger, "apiError").mockImplementation()
  jest.spyOn(crashReporter, "reportError").mockImplementation()
})

test("damaged notifications cost no others, and an unknown event keeps the server's words", async () => {
  const { store } = await openWith([
    notificationDto("good"),
    notificationDto("no title", { metadata: { activityKey: "a" } }),
    notificationDto("no metadata", { metadata: null as never }),
    notificationDto("no date", { createdAt: "soon" }),
    notificationDto("new kind", { eventType: "moon_landed", metadata: { moonKey: "m" } }),
    notificationDto("post", {
      eventType: "company_post_created",
      metadata: { companyKey: "c", companyName: "Bank", message: "Hello", postKey: "p" },
    }),
    notificationDto("rejected", {
      eventType: "membership_application_rejected",
      metadata: { membershipTypeKey: "m", membershipTypeName: "Choir", rejectReason: "Full" },
    }),
    notificationDto("down", {
      eventType: "system_maintenance",
      metadata: { startDate: "2026-03-02T10:00:00Z", endDate: "2026-03-02T11:00:00Z" },
    }),
  ])
  // Of eight, three drop out: an activity without its title, one whose metadata are null, and one
  // whose date can't be parsed.
  expect([...store.notifications.keys()]).toEqual(["good", "new kind", "post", "rejected", "down"])
  expect(store.notificationByKey("new kind")).toMatchObject({
    event: { name: "fallback" },
    fallbackMessage: "A new event",
  })
  // The server's message is held as post here, and below its membershipTypeName as membershipName.
  expect(store.notificationByKey("post")?.event.metadata).toMatchObject({ post: "Hello" })
  expect(store.notificationByKey("rejected")?.event.metadata).toMatchObject({ membershipName: "Choir" })
  expect(store.notificationByKey("down")?.event.metadata).toMatchObject({
    startDate: new Date("2026-03-02T10:00:00Z"),
  })
})

test("pages on past a damaged notification, and begins anew on a refresh", async () => {
  const all = Array.from({ length: 25 }, (_, index) => notificationDto(`n${index}`))
  // Stands in the first page, so 20 are received but only 19 held. The next offset has to count
  // what was received: 19 would ask for n19 twice.
  all[3] = notificationDto("n3", { createdAt: "" })
  const offsets: number[] = []
  const { store, responders } = open({
    [LIST]: (query) => {
      const { offset, limit } = query as { offset: number; limit: number }
      offsets.push(offset)
      return { data: all.slice(offset, offset + limit) }
    },
  })
  // The second call finds the first one pending and returns without a request.
  await Promise.all([store.getNotifications(), store.getNotifications()])
  await store.getNotifications()
  // The page at offset 20 brought 5 of 20 and so was the last, which is why this call asks for
  // nothing.
  await store.getNotifications()
  expect(offsets).toEqual([0, 20])
  expect(store.notifications.size).toBe(24)

  responders[LIST] = () => ({ status: 500 })
  await store.getNotifications(true)
  // A refresh that fails clears nothing; the list is replaced only once a reply is there.
  expect([store.getNotificationsStatus, store.notifications.size]).toEqual(["error", 24])

  responders[LIST] = () => ({ data: [notificationDto("new")] })
  await store.getNotifications(true)
  expect([...store.notifications.keys()]).toEqual(["new"])
})

test.each([
  ["above those that are held", 3, 28],
  ["in the place of those that are held, where some between them are still to come", 20, 20],
])("what is new comes quietly, %s", async (_, newCount, heldCount) => {
  // With 3 new ones, the first page ends in old16, which is held, so they join the 25 to make 28.
  // With 20 new ones, the page ends in new19, which isn't held, so the list begins anew with those
  // 20.
  let all = Array.from({ length: 25 }, (_, index) => notificationDto(`old${index}`))
  const { store, responders } = open({
    [LIST]: (query) => {
      const { offset, limit } = query as { offset: number; limit: number }
      return { data: all.slice(offset, offset + limit) }
    },
  })
  // Nothing has been loaded yet, so this falls through to getNotifications and fetches the first
  // page; the next call fetches the other 5.
  await store.getNewNotifications()
  await store.getNotifications()

  all = [...Array.from({ length: newCount }, (_, index) => notificationDto(`new${index}`)), ...all]
  const loading = store.getNewNotifications()
  // Read before the reply is in: the request runs on a status object of its own, so the list
  // doesn't turn to pending.
  expect(store.getNotificationsStatus).toBe("done")
  await loading
  expect(store.notifications.size).toBe(heldCount)
  // Runs only where the list began anew: pages at 20 and 40 then bring the rest, 45 in all. In the
  // other case the last page was reached before.
  while (!store.onLastPage) await store.getNotifications()
  expect(store.notifications.size).toBe(25 + newCount)

  responders[LIST] = () => ({ status: 500 })
  // The count rises with a reply and not with a request, so a failure must leave it alone.
  const loads = store.newestLoadCount
  await store.getNewNotifications()
  expect([store.getNotificationsStatus, store.newestLoadCount]).toEqual(["done", loads])
})

test("a page that was asked for before the list began anew leaves no gap in it", async () => {
  const page = heldReply()
  const dtos = (name: string) => Array.from({ length: 20 }, (_, index) => notificationDto(name + index))
  const { store, responders } = await openWith(dtos("old"))
  responders[LIST] = page.responder
  // Asks for offset 20 of the old list and stays open while the list is replaced.
  const loading = store.getNotifications()
  responders[LIST] = () => ({ data: dtos("new") })
  await store.getNewNotifications()
  // Belongs to the old list, so it must be dropped. If it were added, 40 would be held and the
  // offset would be 40, and what the new list has from 20 to 39 would be skipped.
  page.send({ data: dtos("older") })
  await loading
  expect([store.notifications.size, store.currentOffset]).toEqual([20, 20])
})

test("loading what is new leaves a banner up", async () => {
  const { store } = await openWith([notificationDto("held")], {
    "get /v3/notifications/held": () => ({ data: notificationDto("held") }),
  })
  await store.getAlert("held")
  // The list says nothing of banners, and showAlert is false by default, so the refresh has to
  // carry the held value over.
  await store.getNewNotifications()
  expect(store.alerts).toHaveLength(1)
})

test.each([
  ["one", "put /v3/notifications/new/mark-as-read"],
  ["all", "put v3/notifications/mark-all-as-read"],
])(
  "marking %s as read shows at once, and leaves everything as it was when it fails",
  async (what, request) => {
    const reply = heldReply()
    const { store } = await openWith([notificationDto("new"), notificationDto("old", { isRead: true })], {
      [request]: reply.responder,
    })
    const marks = () => store.notificationList.map(({ isRead }) => isRead)
    // Not awaited, so that the next checks see the marks before the server has answered.
    const marking = what === "all" ? store.markAllAsRead() : store.notificationByKey("new")?.markAsRead()
    expect(marks()).toEqual([true, true])
    expect(store.hasUnreadNotifications).toBe(false)

    reply.send({ status: 400 })
    await marking
    // Only the first goes back to unread: the second was read before the marking.
    expect(marks()).toEqual([false, true])
  },
)

test.each([
  ["the server marks it too", {}, true],
  ["the server refuses", { status: 400 }, false],
])("what is loaded while all are being marked is read, where %s", async (_, reply, isRead) => {
  const marking = heldReply()
  const page = heldReply()
  const { store, responders } = await openWith([notificationDto("held")], {
    "put v3/notifications/mark-all-as-read": marking.responder,
    "get /v3/notifications/slow": page.responder,
  })
  // Asked for before the marking but answered after it, so its reply still says unread.
  const slow = store.getNotification("slow")
  const marked = store.markAllAsRead()
  responders[LIST] = () => ({ data: [notificationDto("new"), notificationDto("held")] })
  // Brings a notification that the marking didn't find in the store. While the request is open, it
  // is marked on arrival and shares the outcome.
  await store.getNewNotifications()
  expect(store.hasUnreadNotifications).toBe(false)

  // What the server would now say. Only an accepted marking loads the list again, because the
  // newest were loaded while it was open.
  responders[LIST] = () => ({ data: ["new", "held"].map((key) => notificationDto(key, { isRead })) })
  marking.send(reply)
  expect(await marked).toBe(isRead)
  page.send({ data: notificationDto("slow") })
  await slow
  expect(["new", "held", "slow"].map((key) => store.notificationByKey(key)?.isRead)).toEqual([
    isRead,
    isRead,
    isRead,
  ])

  // Asked for after the answer, so the marking no longer covers it and the server's unread stands.
  responders[LIST] = () => ({ data: [notificationDto("newer")] })
  await store.getNewNotifications()
  expect(store.notificationByKey("newer")?.isRead).toBe(false)
})

test("a notification that arrives after all were marked is unread, also if it is loaded before the answer", async () => {
  const marking = heldReply()
  const { store, responders } = await openWith([notificationDto("old")], {
    "put v3/notifications/mark-all-as-read": marking.responder,
  })
  const marked = store.markAllAsRead()
  responders[LIST] = () => ({ data: [notificationDto("newer"), notificationDto("old", { isRead: true })] })
  // Marks the newer one for the time being, since the store can't tell yet whether the request
  // covers it. The list that is loaded again after the answer says unread, and that wins.
  await store.getNewNotifications()
  marking.send({})
  await marked
  // The order is that in which they were added, not that of the page, where the newer one came
  // first.
  expect(store.notificationList.map(({ key, isRead }) => [key, isRead])).toEqual([
    ["old", true],
    ["newer", false],
  ])
})

test("a read notification whose marking fails stays read", async () => {
  const { store } = await openWith([notificationDto("old", { isRead: true })])
  // No responder is given for this request, so it fails. The undo goes back to the value from
  // before, which was true, and not simply to false.
  await store.notificationByKey("old")?.markAsRead()
  expect(store.notificationByKey("old")?.isRead).toBe(true)
})

test("a list from before the marking doesn't undo it", async () => {
  const list = heldReply()
  const { store, responders } = await openWith([notificationDto("new")], {
    "put /v3/notifications/new/mark-as-read": () => ({}),
  })
  responders[LIST] = list.responder
  // Leaves before the marking and is answered after it, so its unread is out of date by the time
  // it arrives.
  const refresh = store.getNotifications(true)
  await store.notificationByKey("new")?.markAsRead()
  list.send({ data: [notificationDto("new")] })
  await refresh
  expect(store.notificationByKey("new")?.isRead).toBe(true)
})

test("alerts stand with the newest first, also one that can't be loaded again", async () => {
  const { store, responders } = await openWith([notificationDto("held")], {
    "get /v3/notifications/late": () => ({
      data: notificationDto("late", { createdAt: "2026-03-02T12:00:00.000Z" }),
    }),
  })
  // Three ways in one go: held has no responder and shows from the copy in the store, late is
  // loaded and shown, and unknown can be neither loaded nor found, so it shows nothing.
  await Promise.all(["held", "late", "unknown"].map((key) => store.getAlert(key)))
  // Late was created a day after held and so stands first, though it was added second.
  expect(store.alerts.map(({ key }) => key)).toEqual(["late", "held"])

  responders["get /v3/notifications/held"] = () => ({ data: notificationDto("held") })
  // A plain load doesn't carry showAlert over as the quiet refresh does, so the default takes the
  // banner down.
  await store.getNotification("held")
  expect(store.alerts.map(({ key }) => key)).toEqual(["late"])
})

test("a count from before the glance doesn't bring the badge back", async () => {
  const count = heldReply()
  const { store, responders } = open({
    "get /v3/notifications/unglanced-count": count.responder,
    "put /v3/notifications/last-glanced-at": () => ({}),
  })
  const counting = store.getUnglancedNotificationCount()
  // Sets the count to 0 at once and tells the server while the first count is still on its way.
  store.resetUnglancedNotificationCount()
  // Serves a later request only; the first one still gets the held reply, whose 3 was counted
  // before the glance and must not replace the 0.
  responders["get /v3/notifications/unglanced-count"] = () => ({ data: { count: 0 } })
  count.send({ data: { count: 3 } })
  await counting
  expect(store.hasUnglancedNotifications).toBe(false)
})
