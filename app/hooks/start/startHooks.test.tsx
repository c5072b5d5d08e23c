/*
 * Mounts the start hooks together over a root store, with the server, the identity provider, the
 * push service and the network state replaced by fakes, and checks where the start ends up. A test
 * calls start with a user, may then change a reply, the user or the connection, and lets settle
 * run the pending work. It reads the outcome from the store, from count or from the spies. The
 * identity fake and the reachability flag outlive a single test, so both are set anew for each.
 */
import { act, renderHook } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"

import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import type { IdentityUser } from "@/platform/identity/contract"
import { identityProvider } from "@/platform/identity/identityProvider"
import { paymentSheet } from "@/platform/payment/paymentSheet"
import { pushService } from "@/platform/push/pushService"
import { studentDto } from "@/services/api/account/accountDto.fixture"
import { Time } from "@/utils/Time"

import { useAccountFlags } from "./useAccountFlags"
import { useAccountService } from "./useAccountService"
import { useAuthService } from "./useAuthService"
import { useFixtures } from "./useFixtures"
import { useUpcomingActivitiesCheck } from "./useUpcomingActivitiesCheck"

/**
 * Jest lifts mock factories above the imports and lets them use outer variables only if the name
 * starts with mock. The value sits in an object so that a test can change it, and the hook sees
 * the change at its next render.
 */
const mockIsReachable = { current: true }
jest.mock("@/platform/network/useInternetReachable", () => ({
  useInternetReachable: () => mockIsReachable.current,
}))

jest.mock("@/platform/push/pushService", () => ({ pushService: { deleteToken: jest.fn() } }))
jest.mock("@/platform/identity/identityProvider", () => {
  let user: unknown = null
  const listeners = new Set<(user: unknown) => void>()
  const subscribe = (listener: (user: unknown) => void) => {
    listeners.add(listener)
    // The first answer comes a microtask later, when the subscriber already has its unsubscribe
    // function; one that has left by then is not called.
    void Promise.resolve().then(() => listeners.has(listener) && listener(user))
    return () => listeners.delete(listener)
  }
  const setUser = (newUser: unknown) => {
    // Stored first, so that later subscribers hear of the same user. The set is copied because a
    // listener may subscribe or unsubscribe while it is called.
    user = newUser
    ;[...listeners].forEach((listener) => listener(user))
  }
  return { identityProvider: { onAuthStateChanged: subscribe, onUserChanged: subscribe, setUser } }
})

const setUser = (user: IdentityUser | null) =>
  act(async () => (identityProvider as unknown as { setUser(user: IdentityUser | null): void }).setUser(user))

const ada = { uid: "ada", email: "ada@kivo.test", emailVerified: true }
const emptyFeed = { outdatedAt: "2999-01-01", items: [] }

const replies = {
  "get /v4/account": () => ({ data: studentDto }),
  "post v5/categories": () => ({
    data: { perkCategories: [], subjectAreaCategories: [], offerCategories: [] },
  }),
  "post /v5/feed": () => ({ data: emptyFeed }),
  "post /v1/feature-flags": () => ({ data: {} }),
}

const useStartHooks = () => {
  useAuthService()
  useAccountService()
  useUpcomingActivitiesCheck()
  useAccountFlags()
  useFixtures()
}

/**
 * The user is set before the hooks mount, so they begin with an identity that is already known.
 * The responders replace default replies; a key given as undefined stands for a request that
 * fails.
 */
const start = async (user: IdentityUser | null, responders: object = {}) => {
  await setUser(user)
  const fake = fakeEnvironment({ ...replies, ...responders })
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  const hook = renderHook(useStartHooks, {
    wrapper: ({ children }: PropsWithChildren) => (
      <RootStoreProvider value={rootStore}>{children}</RootStoreProvider>
    ),
  })
  // One fake millisecond lets promises finish but stays far short of the 5 seconds before a retry.
  const settle = () => act(() => jest.advanceTimersByTimeAsync(1))
  await settle()
  const count = (key: keyof typeof replies) => fake.requests.filter((request) => request === key).length
  return { rootStore, count, settle, hook, ...fake }
}

const stateOf = ({ authService, activityStore, categoriesStatus, appIsReady, showMainStack }: RootStore) => [
  authService.authStatus,
  activityStore.hasUpcomingActivities,
  authService.authenticatedFlagsStatus,
  categoriesStatus,
  appIsReady,
  showMainStack,
]

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ["queueMicrotask"] })
  mockIsReachable.current = true
  // mockReset also drops an unused one-time rejection that a test has queued.
  jest.mocked(pushService.deleteToken).mockReset().mockResolvedValue()
})
afterEach(() => jest.useRealTimers())

const noStudent = { data: { ...studentDto, workspaces: [] } }

// Each row lists the values in the order of stateOf. Without a user the flags and categories stay
// unfetched, yet the app is ready. Failures must not block the start: flags and categories still
// end as done, and a failed feed counts as yes.
test.each([
  [
    "nobody is signed in",
    null,
    {},
    ["UNAUTHENTICATED", "dontknow", "should-check", "should-fetch", true, false],
  ],
  ["a student is signed in", ada, {}, ["AUTHENTICATED", "no", "done", "done", true, true]],
  [
    "a user without the student role is signed in",
    ada,
    { "get /v4/account": () => noStudent },
    ["AUTHENTICATED", "dontknow", "done", "done", true, false],
  ],
  [
    "a student's address is unverified",
    { ...ada, emailVerified: false },
    {},
    ["VERIFICATION_PENDING", "no", "done", "done", true, false],
  ],
  [
    "the feed, the flags and the categories fail",
    ada,
    { "post /v5/feed": undefined, "post /v1/feature-flags": undefined, "post v5/categories": undefined },
    ["AUTHENTICATED", "yes", "done", "done", true, true],
  ],
])("the start settles when %s", async (_, user, responders, expected) => {
  const { rootStore } = await start(user, responders)
  expect(stateOf(rootStore)).toEqual(expected)
})

test("each sign-in loads everything once, also when the address is verified meanwhile", async () => {
  const { rootStore, count, settle } = await start({ ...ada, emailVerified: false })
  await setUser(ada)
  await settle()
  const keys = Object.keys(replies) as (keyof typeof replies)[]
  expect(rootStore.showMainStack).toBe(true)
  // Verification changes the status but not the user, so the counts stay at one.
  expect(keys.map(count)).toEqual([1, 1, 1, 1])

  await setUser(null)
  act(() => rootStore.signOutReset())
  await settle()
  expect([rootStore.appIsReady, rootStore.showMainStack]).toEqual([true, false])

  await setUser(ada)
  await settle()
  expect(rootStore.showMainStack).toBe(true)
  expect(keys.map(count)).toEqual([2, 2, 2, 2])
})

test.each([true, false])(
  "whoever follows a user without a sign-out gets their own data (both verified: %s)",
  async (emailVerified) => {
    const { rootStore, count, responders, settle } = await start({ ...ada, emailVerified })
    const accountOfAda = rootStore.accountService.account
    responders["get /v4/account"] = () => ({ data: { ...studentDto, userKey: "tove", firstName: "Tove" } })

    await setUser({ uid: "tove", email: "tove@kivo.test", emailVerified: true })
    // The account of the first user must already be gone here, before settle moves the clock.
    expect(rootStore.accountService.account).not.toBe(accountOfAda)
    await settle()
    expect(rootStore.accountService.account?.firstName).toBe("Tove")
    expect(rootStore.showMainStack).toBe(true)
    expect((Object.keys(replies) as (keyof typeof replies)[]).map(count)).toEqual([2, 2, 2, 2])
  },
)

describe("an account that could not be loaded", () => {
  test("leaves the start signed out of the tabs, and is asked for less and less often", async () => {
    const { rootStore, count, responders, settle } = await start(ada, { "get /v4/account": undefined })
    expect([rootStore.appIsReady, rootStore.showMainStack]).toEqual([true, false])

    await act(() => jest.advanceTimersByTimeAsync(Time.HOUR))
    // Waits of 5, 10, 20, 40, 80 and 160 seconds, then 5 minutes each, make about 17 requests in
    // the hour; a steady 5 seconds would make some 720.
    expect(count("get /v4/account")).toBeLessThan(20)

    responders["get /v4/account"] = replies["get /v4/account"]
    // The longest wait is 5 minutes, so one more attempt must fall within this time.
    await act(() => jest.advanceTimersByTimeAsync(5 * Time.MINUTE))
    await settle()
    expect(rootStore.showMainStack).toBe(true)
  })

  test("is loaded as soon as the connection is back", async () => {
    mockIsReachable.current = false
    const { rootStore, responders, hook, settle } = await start(ada, { "get /v4/account": undefined })

    responders["get /v4/account"] = replies["get /v4/account"]
    mockIsReachable.current = true
    // The flag is no state, so the hook must render again to read it. The retry timer is not due
    // yet, so the load comes from the connection.
    hook.rerender({})
    await settle()
    expect(rootStore.showMainStack).toBe(true)
  })

  test("is loaded when the user signs in again", async () => {
    const { rootStore, responders, settle } = await start(ada, { "get /v4/account": undefined })

    responders["get /v4/account"] = replies["get /v4/account"]
    // Signing in must load the account by itself, as settle does not reach the retry timer.
    void rootStore.authService.signIn({ email: "ada@kivo.test", password: "kivo-sample" })
    await settle()
    expect(rootStore.showMainStack).toBe(true)
  })
})

test("the payment sheet forgets a student who signs out", async () => {
  // The spy still calls the real method; mockClear drops calls counted by earlier tests.
  const forgetBuyer = jest.spyOn(paymentSheet, "forgetBuyer").mockClear()
  const { settle } = await start(ada)
  expect(forgetBuyer).not.toHaveBeenCalled()

  await setUser(null)
  await settle()
  expect(forgetBuyer).toHaveBeenCalledTimes(1)
})

test("a device stops getting push messages once nobody is signed in, or once the connection is back", async () => {
  jest.mocked(pushService.deleteToken).mockRejectedValueOnce(new Error("offline"))
  const { rootStore, settle, hook } = await start(ada)
  expect(pushService.deleteToken).not.toHaveBeenCalled()

  await setUser(null)
  await settle()
  expect(rootStore.authService.authStatus).toBe("UNAUTHENTICATED")
  expect(pushService.deleteToken).toHaveBeenCalledTimes(1)

  // The first return of the connection repeats the deletion that failed; the second must not, as
  // it has succeeded by then.
  for (const isReachable of [false, true, false, true]) {
    mockIsReachable.current = isReachable
    hook.rerender({})
    await settle()
  }
  expect(pushService.deleteToken).toHaveBeenCalledTimes(2)
})
