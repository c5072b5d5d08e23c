/*
 * Renders `useMessaging` in a bare component, over a real root store with a fake server and a
 * mocked push service. The service's listeners land in two sets, through which a test plays the
 * system: it calls them to deliver a message or a token, and reads their size to see what is still
 * subscribed. `start` does the common set-up and hands back the requests and tokens that reached
 * the server.
 */
import { AppState } from "react-native"
import { act, render } from "@testing-library/react-native"
import { observer } from "mobx-react-lite"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import type { PushMessage } from "@/platform/links/contract"
import type { PushPermission } from "@/platform/push/contract"
import { pushService } from "@/platform/push/pushService"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { useMessaging } from "./useMessaging"

/**
 * Jest lifts `jest.mock` above the imports, and its factory may only use outer variables whose
 * names begin with "mock". It is read inside `useNavigation`, so not before the first render, when
 * it has its value.
 */
const mockNavigate = jest.fn()
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useNavigation: () => ({ navigate: mockNavigate }),
}))
jest.mock("@/platform/push/pushService", () => ({
  pushService: {
    readPermission: jest.fn(),
    requestPermission: jest.fn(),
    getFCMToken: jest.fn(async () => "token"),
    onTokenRefresh: jest.fn(),
    onMessage: jest.fn(),
  },
}))

const ACCOUNT = "patch /v5/account"
const service = jest.mocked(pushService)
const messageListeners = new Set<(message: PushMessage) => void>()
const tokenListeners = new Set<(token: string) => void>()

const start = async (
  permission: PushPermission | Promise<PushPermission>,
  prepare: (rootStore: RootStore) => void = () => {},
  countNotifications: () => object = () => ({ data: {} }),
) => {
  // The async function also waits for a promise given as the permission, so a test can keep the
  // reading open for as long as it likes.
  service.readPermission.mockImplementation(async () => permission)
  const tokens: unknown[] = []
  const { environment, requests } = fakeEnvironment({
    [ACCOUNT]: (body) => {
      tokens.push((body as { fcmToken?: string }).fcmToken)
      return {}
    },
    "get /v3/notifications/unglanced-count": countNotifications,
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  // The store is prepared before the render, as the hooks read it in their first effects.
  prepare(rootStore)

  // An observer, so that a change of `shouldSetupMessaging` in the store renders the hook again
  // and starts its effect anew.
  const Tabs = observer(() => {
    useMessaging()
    return null
  })
  const { unmount } = render(
    <RootStoreProvider value={rootStore}>
      <Tabs />
    </RootStoreProvider>,
  )
  // An empty async `act` lets the promises begun by the effects settle before the test looks.
  await act(async () => {})
  return { rootStore, requests, tokens, unmount }
}

beforeEach(() => {
  jest.clearAllMocks()
  messageListeners.clear()
  tokenListeners.clear()
  // `clearAllMocks` keeps implementations, and these are simply set again for each test. Each
  // returns its own removal, as the hook calls it on cleanup.
  service.onMessage.mockImplementation((listener) => {
    messageListeners.add(listener)
    return () => messageListeners.delete(listener)
  })
  service.onTokenRefresh.mockImplementation((listener) => {
    tokenListeners.add(listener)
    return () => tokenListeners.delete(listener)
  })
})

test("what came in while the app was in the background is counted on its return", async () => {
  // The spy has to be there before `start`, or the listeners that the hook adds on mounting would
  // be missing from its calls.
  const listen = jest.spyOn(AppState, "addEventListener")
  let count = 1
  const { rootStore } = await start("denied", undefined, () => ({ data: { count } }))
  expect(rootStore.notificationStore.unglancedNotificationCount).toBe(1)

  count = 3
  for (const state of ["background", "active"] as const)
    await act(async () => listen.mock.calls.forEach(([, notify]) => notify(state)))
  expect(rootStore.notificationStore.unglancedNotificationCount).toBe(3)
})

test("a device that has the permission already registers its token, and each new one once", async () => {
  const { tokens, unmount } = await start("authorized")
  expect(tokens).toEqual(["token"])
  expect(service.requestPermission).not.toHaveBeenCalled()

  // "token" was registered at the start and is dropped, so only "next" is sent.
  await act(async () => tokenListeners.forEach((listen) => ["token", "next"].forEach(listen)))
  expect(tokens).toEqual(["token", "next"])

  unmount()
  expect([messageListeners.size, tokenListeners.size]).toEqual([0, 0])
})

test("asks for the permission after it has been explained, and not before", async () => {
  const { rootStore, tokens } = await start("undetermined")
  expect(service.requestPermission).not.toHaveBeenCalled()

  service.requestPermission.mockResolvedValue("provisional")
  // Nothing but this flag changes. It makes the effect run again, this time along the branch that
  // may ask, and "provisional" is enough for the token to be registered.
  await act(async () => rootStore.messagingService.setProp("shouldSetupMessaging", true))
  expect(tokens).toEqual(["token"])
})

test("a student who signs out while the system asks leaves nothing behind", async () => {
  let answer = (_permission: PushPermission) => {}
  const { tokens, unmount } = await start(new Promise<PushPermission>((resolve) => (answer = resolve)))
  unmount()
  // The answer arrives after the cleanup, which found no subscriptions to end. The hook itself
  // must notice that it is cancelled, or a listener would stay for good.
  await act(async () => answer("authorized"))
  expect([messageListeners.size, tokens.length]).toEqual([0, 0])
})

// The columns are the onboarding status before, the permission, the status after, whether the
// explanation opens, and whether a link waits. "pending" with "undetermined" gives "done" and one
// navigation, but with a link it stays "pending" for the next start.
test.each<[string, "idle" | "pending" | "done", PushPermission, string, boolean, boolean?]>([
  ["has the permission", "idle", "provisional", "done", false],
  ["lacks it at the first start", "idle", "undetermined", "pending", false],
  ["can't get push messages", "idle", "unavailable", "idle", false],
  ["lacked it at the start before", "pending", "undetermined", "done", true],
  ["came by a link", "pending", "undetermined", "pending", false, true],
  ["has seen the explanation", "done", "denied", "done", false],
])(
  "explains push messages or not to a student who %s",
  async (_, before, permission, after, isShown, hasLink = false) => {
    const { rootStore } = await start(permission, (store) => {
      store.messagingService.setProp("onboardAccountStatus", before)
      if (hasLink) store.linkingService.setInitialLinkPath("offer/o")
    })
    expect(rootStore.messagingService.onboardAccountStatus).toBe(after)
    expect(mockNavigate.mock.calls).toEqual(isShown ? [["pushNotificationsOnboarding"]] : [])
  },
)

const comment = {
  eventType: "activity_post_comment_created",
  fallbackPath: "home",
  notificationKey: "n",
  postKey: "p",
}
const ALERT = "get /v3/notifications/n"
const POST = "get v5/posts/p"

// The columns are the message's data, the post on screen, the request expected and the count
// after. A comment on "p" while "p" is open asks for the post and counts 0; while "other" is open
// it asks for the alert and counts 1.
test.each<[string, Record<string, string>, string, string | undefined, number]>([
  ["in the open thread", comment, "p", POST, 0],
  ["in another thread", comment, "other", ALERT, 1],
  ["about something else", { ...comment, eventType: "activity_post_created" }, "p", ALERT, 1],
  ["that isn't the app's", { eventType: "comment", notificationKey: "n" }, "p", undefined, 0],
])("a push message %s", async (_, data, openPostKey, asked, count) => {
  jest.spyOn(navigationRef, "isReady").mockReturnValue(true)
  jest.spyOn(navigationRef, "getCurrentRoute").mockReturnValue({
    key: "post",
    name: "activityPost",
    params: { postKey: openPostKey, activityKey: "a" },
  })
  const { requests, rootStore } = await start("authorized")
  // The start makes requests of its own, such as the token's, which are cut off here.
  const earlier = requests.length

  await act(async () => messageListeners.forEach((listen) => listen({ data })))
  expect(requests.slice(earlier)).toEqual(asked ? [asked] : [])
  expect(rootStore.notificationStore.unglancedNotificationCount).toBe(count)
})
