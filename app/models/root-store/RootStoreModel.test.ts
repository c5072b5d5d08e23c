/*
 * Tests the root store across sign-in, sign-out and the fetching of categories, with a fake
 * environment in place of the server. Most tests sign in through the same helper and then look at
 * appIsReady, showMainStack or a snapshot of the whole tree. Held replies let a sign-out happen
 * while requests are open, to show that their answers change nothing afterwards. The last tests
 * cover how often categories are requested and what a failed request does.
 */
import { getSnapshot } from "mobx-state-tree"

import { studentDto } from "@/services/api/account/accountDto.fixture"

import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { initialState } from "./initialState"
import type { RootStore } from "./RootStore"
import { RootStoreModel } from "./RootStoreModel"

const categories = {
  perkCategories: [
    { name: "Food", perks: [{ perkKey: "fruit", emoji: "🍏", name: "Fruit" }] },
    { name: "Time", perks: [{ perkKey: "friday", emoji: "🌞", name: "Free Friday" }] },
  ],
  subjectAreaCategories: [
    {
      subjectAreaCategoryKey: "science",
      name: "Science",
      subjectAreas: [{ subjectAreaKey: "maths", name: "Maths" }],
    },
  ],
  offerCategories: [
    { offerCategoryKey: "travel", emoji: "🚂", name: "Travel" },
    { offerCategoryKey: "books", emoji: "📚", name: "Books" },
  ],
}

const replies = {
  "get /v4/account": () => ({ data: studentDto }),
  "post v5/categories": () => ({ data: categories }),
  "post /v5/feed": () => ({ data: { outdatedAt: "2999-01-01", items: [{ type: "activity_created" }] } }),
  "post /v1/feature-flags": () => ({ data: {} }),
}

/**
 * Each call creates its own store from initialState, so nothing carries over between tests. The
 * default replies let a whole sign-in succeed.
 */
const setup = (responders: Parameters<typeof fakeEnvironment>[0] = replies) => {
  const fake = fakeEnvironment(responders)
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  return { rootStore, ...fake }
}

/**
 * The account is awaited first; categories, flags and feed then load side by side. When this
 * resolves, all four requests have been dealt with.
 */
const signIn = async (rootStore: RootStore) => {
  rootStore.authService.setAuthStatus("AUTHENTICATED")
  await rootStore.accountService.getAccount()
  await Promise.all([
    rootStore.getCategories(),
    rootStore.authService.checkFeatureFlags(),
    rootStore.feedStore.getFeed(),
  ])
}

test("the tabs open once a student's account, flags, categories and first feed page have settled", async () => {
  const { rootStore } = setup()
  expect([rootStore.appIsReady, rootStore.showMainStack]).toEqual([false, false])

  await signIn(rootStore)
  expect([rootStore.appIsReady, rootStore.showMainStack]).toEqual([true, true])
})

test("a sign-out forgets the user and keeps what belongs to the device", async () => {
  const { rootStore } = setup()
  await signIn(rootStore)
  // These three values are changed so that the reset has something to keep or undo: the first two
  // must survive it, while the onboarding status goes back to prompting.
  rootStore.settingsStore.toggleBeenPromtedForFoodPreferences()
  rootStore.linkingService.deactivateIsFirstSession()
  rootStore.uiStore.setProp("appOnboardingStatus", "active")
  // A snapshot doesn't change with the tree, so it still shows the stores as they were before the
  // sign-out.
  const { perkStore, subjectAreaStore, offerCategoryStore } = getSnapshot(rootStore)

  rootStore.signOutReset()

  // The app stays ready after a sign-out and only the main stack closes.
  expect([rootStore.appIsReady, rootStore.showMainStack]).toEqual([true, false])
  expect(getSnapshot(rootStore)).toMatchObject({
    ...{ perkStore, subjectAreaStore, offerCategoryStore },
    accountService: { _account: undefined, initializing: false },
    activityStore: { hasUpcomingActivities: "dontknow" },
    authService: { authStatus: "UNAUTHENTICATED", authenticatedFlagsStatus: "should-check" },
    categoriesStatus: "should-fetch",
    feedStore: { announcementStatus: "show" },
    linkingService: { isFirstSession: false },
    rootNode: { __unsafeChildren: {} },
    settingsStore: { beenPromtedForFoodPreferences: true },
    uiStore: { appOnboardingStatus: "prompting" },
  })
  // Fruit and friday are both still there, which shows that the stores compared above weren't
  // simply empty before and after.
  expect(rootStore.perkStore.perks.size).toBe(2)
})

test("replies to the last user's requests do not reach the next one", async () => {
  const held = {
    "get /v4/account": heldReply(),
    "post /v5/feed": heldReply(),
    "post /v1/feature-flags": heldReply(),
    "post v5/categories": heldReply(),
  }
  const consoleWarning = jest.spyOn(console, "warn")
  // Every request gets a responder that waits until the test sends its reply, so all four are open
  // at the sign-out.
  const { rootStore, responders } = setup(
    Object.fromEntries(Object.entries(held).map(([key, { responder }]) => [key, responder])),
  )
  // Kept for a comparison by identity: even an equal object put in its place would fail the check.
  const flags = globalThis.__FLAGS__
  rootStore.authService.setAuthStatus("AUTHENTICATED")
  const actions = [
    rootStore.accountService.getAccount(),
    rootStore.feedStore.getFeed(),
    rootStore.authService.checkFeatureFlags(),
    rootStore.getCategories(),
  ]

  rootStore.signOutReset()
  // Taken after the reset and before the first reply, so any write by a late answer shows up as a
  // difference.
  const signedOut = getSnapshot(rootStore)
  held["get /v4/account"].send({ data: studentDto })
  held["post /v5/feed"].send({ data: { outdatedAt: "2999-01-01", items: [{ type: "activity_created" }] } })
  held["post /v1/feature-flags"].send({ data: { MAINTENANCE: true } })
  held["post v5/categories"].send({ data: categories })
  // The checks wait until all four actions have ended, or a late write could come after them.
  await Promise.all(actions)

  expect(getSnapshot(rootStore)).toEqual(signedOut)
  expect(globalThis.__FLAGS__).toBe(flags)
  // mobx-state-tree warns on the console when a node is used that is no longer part of a tree, so
  // an action that went on with an old node would show here.
  expect(consoleWarning).not.toHaveBeenCalled()

  // The same store must be able to sign in again, which shows that the dropped replies left
  // nothing blocked.
  Object.assign(responders, replies)
  await signIn(rootStore)
  expect(rootStore.showMainStack).toBe(true)
})

test("categories are fetched once for each sign-in, and a first fetch selects every offer category", async () => {
  const { rootStore, requests } = setup()
  // Two calls at once and a third after them lead to one request: neither an open fetch nor a
  // finished one is repeated.
  await Promise.all([rootStore.getCategories(), rootStore.getCategories()])
  await rootStore.getCategories()

  expect(requests).toEqual(["post v5/categories"])
  expect([...rootStore.offerStore.filter.offerCategories.keys()]).toEqual(["travel", "books"])
  // A perk's category is the name of the group it came in.
  expect(rootStore.perkStore.perks.get("friday")?.category).toBe("Time")

  // Once the categories are marked for fetching again, the next call sends the second request.
  rootStore.setShouldFetchCategories()
  await rootStore.getCategories()
  expect(requests).toHaveLength(2)
})

test("failed categories don't hold the app back", async () => {
  const { rootStore } = setup({ ...replies, "post v5/categories": () => ({ status: 500 }) })
  await signIn(rootStore)
  // The request's own status keeps the error, while categoriesStatus still becomes done, and the
  // main stack opens.
  expect(rootStore).toMatchObject({
    getCategoriesStatus: "error",
    categoriesStatus: "done",
    showMainStack: true,
  })
})
