/*
 * Feeds links and push messages through the web versions of the platform modules and watches what
 * subscribeToLinks opens, holds and marks as read. The second test uses a real root store on a
 * fake environment.
 */
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import type { RootStore } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { openedLinks, tappedMessages } from "@/platform/links/pageLinks"
import { Api } from "@/services/api/ApiIndex"
import { delay } from "@/utils/delay"
import { subscribeToLinks } from "./subscribeToLinks"

jest.mock("@/platform/links/attributionLinks", () =>
  jest.requireActual("@/platform/links/attributionLinks.web"),
)
jest.mock("@/platform/links/pushTaps", () => jest.requireActual("@/platform/links/pushTaps.web"))

const ROOT = __ENV__.DYNAMIC_LINKS_ROOT_URL

test("opens the app's own links and no others, until unsubscribed", async () => {
  const setInitialLinkPath = jest.fn()
  const open = jest.fn()
  const rootStore = { linkingService: { setInitialLinkPath }, notificationStore: {} } as unknown as RootStore
  const unsubscribe = subscribeToLinks(rootStore, open)

  openedLinks.emit(`${__ENV__.BRANCH_ROOT_URL}/offer/o`)
  openedLinks.emit(`${ROOT}?page=company&key=c`)
  openedLinks.emit(`https://evil.example/?page=company&key=c&from=${ROOT}`)
  tappedMessages.emit({ data: "not ours" })
  // Links are resolved asynchronously, so the results are there after this turn of the event loop.
  // They are sorted below because their order isn't part of the check.
  await delay(0)

  expect(open.mock.calls.flat().sort()).toEqual(
    [`${__ENV__.BRANCH_ROOT_URL}/offer/o`, `${ROOT}/company/c`, `${ROOT}/notifications`].sort(),
  )
  // The push message opened a page too, but nothing is held for it.
  expect(setInitialLinkPath.mock.calls).toEqual([["/offer/o"], ["company/c"]])

  unsubscribe()
  openedLinks.emit(`${__ENV__.BRANCH_ROOT_URL}/offer/o`)
  expect(open).toHaveBeenCalledTimes(3)
})

test.each([
  ["ok", true],
  ["rejected", false],
])("a tapped push message marks the notification that the app holds; after %s: %p", async (kind, isRead) => {
  // Serves both as the server's notification and as the push message's data, so the two share the
  // key "n".
  const dto = {
    notificationKey: "n",
    createdAt: "2026-03-01T12:00:00Z",
    eventType: "system_message",
    metadata: { message: "Hello" },
    fallbackMessage: "Hello",
    fallbackPath: "notifications",
    isRead: false,
  }
  const { environment } = fakeEnvironment({ "get /v4/notifications": () => ({ data: [dto] }) })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  await rootStore.notificationStore.getNotifications()
  // Replaced after the notifications have loaded, so it affects just the request that marks one as
  // read.
  jest.spyOn(Api.prototype, "call").mockResolvedValue({ kind })
  const unsubscribe = subscribeToLinks(rootStore, jest.fn())

  tappedMessages.emit({ data: dto })
  // The mark shows at once, before the answer. After "rejected" it is taken back.
  expect(rootStore.notificationStore.notificationByKey("n")?.isRead).toBe(true)
  await delay(0)
  expect(rootStore.notificationStore.notificationByKey("n")?.isRead).toBe(isRead)
  unsubscribe()
})
