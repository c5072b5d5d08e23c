/*
 * Tests a whole start of the root store against a mocked storage: what is taken over from the last
 * run, what happens to its orders, when states are written, when a new language restarts the app,
 * and what is logged. `startWith` sets what the storage holds and then starts. `savedStates`
 * collects the states handed to `save`, so the tests judge what would reach the device. Writing
 * follows a change asynchronously, hence the short delays before the assertions.
 */
import { getSnapshot } from "mobx-state-tree"
import { AppState } from "react-native"

import { load, save } from "@/platform/keyValueStore/keyValueStore"
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { updates } from "@/platform/updates/updates"
import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"

import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { openChanges } from "../helpers/openChanges"
import { ROOT_STATE_STORAGE_KEY } from "./ROOT_STATE_STORAGE_KEY"
import { setupRootStore } from "./setupRootStore"

jest.mock("@/platform/keyValueStore/keyValueStore", () => ({ load: jest.fn(), save: jest.fn() }))
jest.mock("@/platform/crashReporter/crashReporter", () => {
  const crashReporter = { breadcrumb: jest.fn(), reportError: jest.fn(), setContext: jest.fn() }
  return { crashReporter }
})
jest.mock("@/platform/updates/updates", () => ({ updates: { restart: jest.fn() } }))
// Jest lifts this call above the imports and allows an outer variable in the factory only if its
// name starts with `mock`. It is read when an environment is made, so the fake that `beforeEach`
// or a test has set last is the one in use.
jest.mock("../helpers/Environment", () => ({ Environment: jest.fn(() => mockFake.environment) }))

let mockFake = fakeEnvironment()
const savedStates = () => jest.mocked(save).mock.calls.map(([, state]) => state as Record<string, object>)

const startWith = (saved: unknown) => {
  jest.mocked(load).mockResolvedValue(saved)
  return setupRootStore()
}

beforeEach(() => {
  jest.clearAllMocks()
  // `clearAllMocks` forgets calls but keeps implementations, so a `save` that an earlier test left
  // hanging or failing has to be made to work again.
  jest.mocked(save).mockResolvedValue()
  mockFake = fakeEnvironment({ "put /v3/purchase/cancel": () => ({}) })
})

// Other tests wait with a real `delay`, which wouldn't end by itself if the fake timers stayed on.
afterEach(() => jest.useRealTimers())

const perks = { fruit: { key: "fruit", category: "Food", emoji: "🍏", name: "Fruit" } }
const offerCategories = { travel: { key: "travel", emoji: "🚂", name: "Travel" } }

const defaults = {
  feedStore: { announcementStatus: "show" },
  linkingService: { isFirstSession: true },
  messagingService: {
    hasRequestedAndroidPermissionOnEnter: false,
    onboardAccountStatus: "idle",
    shouldSetupMessaging: false,
  },
  settingsStore: { language: "en", beenPromtedForFoodPreferences: false },
  uiStore: { appOnboardingStatus: "prompting", careerOnboardingStatus: "prompting" },
  userLocation: { coordinates: null, currentAccuracy: "low" },
}

const saved = {
  feedStore: { announcementStatus: "hide" },
  linkingService: { isFirstSession: false },
  messagingService: {
    hasRequestedAndroidPermissionOnEnter: true,
    onboardAccountStatus: "done",
    shouldSetupMessaging: true,
  },
  offerCategoryStore: { offerCategories },
  perkStore: { perks },
  settingsStore: { language: "sv", beenPromtedForFoodPreferences: true },
  userLocation: { coordinates: { latitude: 59, longitude: 18 }, currentAccuracy: "high" },
}

/**
 * The age in minutes sets both the creation time and the cart key, so an age of 29 gives `29
 * minutes old`, by which requests can tell the orders apart.
 */
const order = (key: string, state: string, age = 0) => ({
  ...{ key, type: "membership", hostKey: "union", hostName: "The union", items: [], isFree: false },
  ...{ state, cartKey: `${age} minutes old`, runId: "last" },
  cartCreatedAt: Date.now() - age * 60_000,
})

test.each([
  ["nothing saved", null, defaults],
  ["all that is restored", saved, saved],
  [
    "onboardings under way",
    { uiStore: { appOnboardingStatus: "active", careerOnboardingStatus: "discarded" } },
    defaults,
  ],
  ["postponed onboardings", { uiStore: { appOnboardingStatus: "postponed" } }, defaults],
  [
    "no answer on the first session",
    { linkingService: { isFirstSession: null } },
    { linkingService: { isFirstSession: false } },
  ],
  [
    "what is never restored",
    {
      accountService: { initializing: false },
      activityStore: { hasUpcomingActivities: "yes" },
      authService: { authStatus: "AUTHENTICATED" },
      categoriesStatus: "done",
      feedStore: { reachedTheEnd: true },
      linkingService: { initialLinkPath: "offer/1" },
      userLocation: { permissionStatus: "granted" },
    },
    {
      accountService: { initializing: true },
      activityStore: { hasUpcomingActivities: "initializing" },
      authService: { authStatus: "PENDING" },
      categoriesStatus: "initializing",
      feedStore: { reachedTheEnd: false },
      linkingService: { initialLinkPath: undefined },
      userLocation: { permissionStatus: "undetermined" },
    },
  ],
])("a run starts with %s", async (_, state, expected) => {
  // Just the fields named in `expected` are compared. Nothing may be reported either, as a value
  // that isn't taken over, such as an onboarding that was `active`, is no error.
  expect(getSnapshot(await startWith(state))).toMatchObject(expected)
  expect(crashReporter.reportError).not.toHaveBeenCalled()
})

// The whole state, a slice, a field and a single order are each spoilt in turn. For the text,
// `asRecord` reports once and gives an empty record, and the slices then missing from it cause no
// reports of their own.
test.each<[string, unknown, object]>([
  ["is a text", "[object Object]", defaults],
  [
    "has a slice that is no record",
    { ...saved, settingsStore: 4 },
    { ...saved, settingsStore: defaults.settingsStore },
  ],
  [
    "has a language that the app lacks",
    { ...saved, settingsStore: { language: "xx", beenPromtedForFoodPreferences: true } },
    { ...saved, settingsStore: { language: "en", beenPromtedForFoodPreferences: true } },
  ],
  [
    "has an order without its buyer's choice",
    { cartStore: { orders: { a: order("a", "failed"), b: { ...order("b", "failed"), items: [null] } } } },
    { cartStore: { orders: { a: { hostName: "The union" } } } },
  ],
  [
    "has perks of another shape",
    { ...saved, perkStore: { perks: { fruit: { name: "Fruit" } } } },
    { ...saved, perkStore: { perks: {} } },
  ],
])("saved state that %s is reported, and only the bad part lost", async (_, state, expected) => {
  expect(getSnapshot(await startWith(state))).toMatchObject(expected)
  // More than one report would mean that a bad part was noticed twice, or that good parts were
  // refused along with it.
  expect(crashReporter.reportError).toHaveBeenCalledTimes(1)
})

test("a run starts afresh when the saved state can't be read", async () => {
  // A storage that rejects must not keep `setupRootStore` from resolving, only leave it with the
  // defaults.
  jest.mocked(load).mockRejectedValue(new SyntaxError("Unexpected end of JSON input"))
  expect(getSnapshot(await setupRootStore())).toMatchObject(defaults)
  expect(crashReporter.reportError).toHaveBeenCalledTimes(1)
})

test("a payment under way survives a storage that opens too late, and is seen to as soon as it has opened", async () => {
  jest.useFakeTimers()
  // The storage opens after 7 seconds, but the start has to be over after 5. At 6 seconds the
  // changed flag must still be unwritten, as a write would replace orders that haven't been read.
  // At 8 seconds one state holds both the old order and the new flag.
  const opened = delay(7 * Time.SECOND)
  const orders = { a: { ...order("a", "paying"), buyer: "ada" } }
  jest.mocked(load).mockImplementation(() => opened.then(() => ({ cartStore: { orders } })))
  const start = setupRootStore()
  await jest.advanceTimersByTimeAsync(5 * Time.SECOND)
  const { cartStore, linkingService } = await start
  linkingService.deactivateIsFirstSession()
  await jest.advanceTimersByTimeAsync(Time.SECOND)
  expect(save).not.toHaveBeenCalled()

  await jest.advanceTimersByTimeAsync(2 * Time.SECOND)
  expect(savedStates().at(-1)).toMatchObject({
    cartStore: { orders: { a: { state: "paying" } } },
    linkingService: { isFirstSession: false },
  })
  expect(cartStore.orders.get("a")?.isElsewhere).toBe(false)
})

test("recent reservations of the last run are cancelled, and all its carts forgotten", async () => {
  const cancelled = jest.fn(() => ({}))
  mockFake = fakeEnvironment({
    "put /v3/purchase/cancel": cancelled,
    "post /v3/purchase/status": (body) => {
      // The fake server still holds the order of 29 minutes and calls the one of 31 minutes timed
      // out, so exactly one cancellation is expected.
      const isHeld = (body as { cartKey: string }).cartKey === "29 minutes old"
      return { data: { status: isHeld ? "awaitingPayment" : "canceledByTimeout" } }
    },
  })
  const rootStore = await startWith({
    cartStore: {
      carts: { a: { key: "a", activity: "party", meta: { hostKey: "party" } } },
      orders: { a: order("a", "reserved", 29), b: order("b", "reserved", 31) },
    },
  })
  // The cancelling may go on after the start has resolved, so it gets a moment to finish.
  await delay(10)

  expect(cancelled.mock.calls).toEqual([[{ cartKey: "29 minutes old", type: "membership" }]])
  // Of the cart store, `restoreList` names only `orders`, so the saved cart never reaches the
  // model.
  expect(rootStore.cartStore.carts.size).toBe(0)
})

describe("saving", () => {
  test("writes one state at a time, the newest last, and reads back what it wrote", async () => {
    const { settingsStore, messagingService } = await startWith(saved)
    let endWrite = () => {}
    // Each call to `save` replaces `endWrite`, so it ends the latest write only.
    jest.mocked(save).mockImplementation(() => new Promise((resolve) => (endWrite = resolve)))

    messagingService.setProp("onboardAccountStatus", "pending")
    await delay(0)
    // Both changes come while the write with `pending` is still open. They wait for it and go out
    // together, so three changes make two writes.
    messagingService.setProp("onboardAccountStatus", "idle")
    messagingService.setProp("shouldSetupMessaging", false)
    await delay(0)
    expect(save).toHaveBeenCalledTimes(1)

    endWrite()
    await delay(0)
    expect(save).toHaveBeenCalledTimes(2)
    expect(savedStates()[1]).toMatchObject({
      ...saved,
      messagingService: { onboardAccountStatus: "idle", shouldSetupMessaging: false },
    })
    expect(settingsStore.language).toBe("sv")
    expect(jest.mocked(save).mock.calls[1]?.[0]).toBe(ROOT_STATE_STORAGE_KEY)
  })

  test("ignores what no later run reads", async () => {
    const rootStore = await startWith(null)
    // `savedState` reads none of the three values changed here, so its reaction has no cause to
    // run.
    rootStore.activityStore.setHasUpcomingActivities("yes")
    rootStore.rootNode.addZyrNode({ key: "se", name: "Sweden", type: "country", __unsafeParent: "ROOT_NODE" })
    rootStore.uiStore.setProp("hideHomeFollowingTooltip", true)
    await delay(0)
    expect(save).not.toHaveBeenCalled()
  })

  test("goes on after a sign-out has replaced the stores", async () => {
    const rootStore = await startWith(null)
    // `savedState` looks the stores up from the root each time it runs, so it has to follow the
    // new ones. Holding on to the old stores would lose every change after a sign-out.
    rootStore.signOutReset()
    rootStore.uiStore.setProp("appOnboardingStatus", "postponed")
    await delay(0)
    expect(savedStates().at(-1)).toMatchObject({ uiStore: { appOnboardingStatus: "postponed" } })
  })

  test("is tried again when the app goes to the background", async () => {
    // The spy must be there before the start, during which the listener is added.
    const addEventListener = jest.spyOn(AppState, "addEventListener")
    const rootStore = await startWith(null)
    // Only the first write fails. The next one gets the working answer from `beforeEach`.
    jest.mocked(save).mockRejectedValueOnce(new Error("The disk is full"))
    rootStore.linkingService.deactivateIsFirstSession()
    await delay(0)

    // The state hasn't changed since the failed write, so no reaction would write it again.
    // Leaving the foreground is what sets off the second try.
    addEventListener.mock.calls.forEach(([, listener]) => listener("background"))
    await delay(0)
    expect(savedStates().at(-1)).toMatchObject({ linkingService: { isFirstSession: false } })
    expect(save).toHaveBeenCalledTimes(2)
  })
})

describe("a new language", () => {
  test("restarts the app once it is on the device, and the server has what the user has just changed", async () => {
    const { settingsStore } = await startWith(null)
    let endWrite = () => {}
    jest.mocked(save).mockImplementation(() => new Promise((resolve) => (endWrite = resolve)))
    let endChange = () => {}
    // Keeps one change open until the test ends it by hand.
    openChanges.add(new Promise<void>((resolve) => (endChange = resolve)))

    // Two reactions follow: one writes the state at once, the other first waits for open changes.
    // Ending that first write is therefore not enough for a restart.
    settingsStore.setLanguage("sv")
    await delay(0)
    endWrite()
    await delay(0)
    expect(updates.restart).not.toHaveBeenCalled()

    // Now `restart` goes on and writes the state once more. That second write is still open, so
    // the app must not restart yet.
    endChange()
    await delay(10)
    expect(savedStates().at(-1)).toMatchObject({ settingsStore: { language: "sv" } })
    expect(updates.restart).not.toHaveBeenCalled()

    // `endWrite` belongs to the second write by now, and ending it is the last thing the restart
    // has waited for.
    endWrite()
    await delay(0)
    expect(updates.restart).toHaveBeenCalledTimes(1)
  })

  test("doesn't wait for what somebody has left open who has signed out since", async () => {
    const rootStore = await startWith(null)
    // This promise never settles, so the restart can come only if the sign-out makes `openChanges`
    // let go of it.
    openChanges.add(new Promise(() => {}))
    rootStore.signOutReset()
    rootStore.settingsStore.setLanguage("sv")
    await delay(10)
    expect(updates.restart).toHaveBeenCalledTimes(1)
  })

  test("does not restart the app when it could not be saved, or is the old one", async () => {
    const consoleError = jest.spyOn(console, "error").mockImplementation()
    const { settingsStore } = await startWith(null)
    // The language is `en` already, so the reaction sees no change and no restart begins.
    settingsStore.setLanguage("en")
    jest.mocked(save).mockRejectedValue(new Error("The disk is full"))
    settingsStore.setLanguage("sv")
    await delay(0)
    expect(updates.restart).not.toHaveBeenCalled()
    // `restart` throws the failure of the write and prints it in its own `catch`, before it gets
    // to `updates.restart`.
    expect(consoleError).toHaveBeenCalledTimes(1)
  })
})

test("actions are logged with their arguments, but never with a secret", async () => {
  const rootStore = await startWith(null)
  const breadcrumbs = () => jest.mocked(crashReporter.breadcrumb).mock.calls.map(([message]) => message)

  await rootStore.authService.signIn({ email: "ada@kivo.test", password: "kivo-sample" })
  await rootStore.authService.signOut()
  rootStore.linkingService.setInitialLinkPath("ticketScanner/party/scan-session")
  rootStore.setShouldFetchCategories()
  rootStore.settingsStore.setLanguage("en")
  rootStore.uiStore.setSelectedExplorerZyrNode(rootStore.rootNode)

  // The messages come in the order of the calls. An argument that may hold a secret is only
  // mentioned, a store node is cut down to its type name, and the action called on the root store
  // itself has no known path.
  expect(breadcrumbs().filter((message) => message.startsWith("Action"))).toEqual([
    "Action signIn (/authService) was called with a secret",
    "Action signOut (/authService)",
    "Action setInitialLinkPath (/linkingService) was called with a secret",
    "Action setShouldFetchCategories (unknown path)",
    'Action setLanguage (/settingsStore) was called with "en"',
    'Action setSelectedExplorerZyrNode (/uiStore) was called with "[ZyrNode]"',
  ])
  // Searches all arguments of all breadcrumbs, not just the messages about actions, so a secret
  // that slipped into other messages or their data would be found too.
  expect(JSON.stringify(jest.mocked(crashReporter.breadcrumb).mock.calls)).not.toMatch(
    /kivo-sample|scan-session/,
  )
})
