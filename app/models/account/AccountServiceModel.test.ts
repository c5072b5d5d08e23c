/*
 * Runs the account store against a fake environment, where responders keyed by method and path
 * play the server. `load` builds a root store and loads the account once. A test then inspects the
 * stores, or sets a responder and acts again, since responders assigned after the load answer the
 * later requests. Both the state in the stores and the requests that were sent are checked,
 * because many of the rules here concern what must not change or must not be sent.
 */
import { studentDto } from "@/services/api/account/accountDto.fixture"
import type { StudentAppWorkspaceDto } from "@/services/api/account/workspaceMapper"
import { logger } from "@/utils/logger/LoggerIndex"

import { AuthStatus } from "../auth/AuthStatus"
import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

/**
 * `getAccount` catches its own failures, so this returns a usable store for a failed load too. The
 * default reply counts only when the argument is left out.
 */
const load = async (reply: { status?: number; data?: unknown } = { data: studentDto }) => {
  // Hands out the same reply object on every call, so a test can alter its data between two loads.
  const fake = fakeEnvironment({ "get /v4/account": () => reply })
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  await rootStore.accountService.getAccount()
  return { rootStore, ...fake }
}

test("a loaded account brings its place in the tree and its settings", async () => {
  const { rootStore } = await load()
  const { account } = rootStore.accountService

  expect(account?.studentAppWorkspace).toMatchObject({
    semester: 3,
    studyLevel: "bachelor",
    isVerifiedStudent: true,
  })
  // `branch` stops above the student's own node; `zyrNodeBranch` is the one that adds it.
  expect(account?.studentAppWorkspace?.zyrNode.branch.map(({ key }) => key)).toEqual(["country", "school"])
  expect(account?.hasCareerEnabled).toBe(true)
  expect(rootStore.uiStore.showCalendarTabTooltip).toBe(false)
  // The server holds a null there, which the model doesn't know.
  expect(account?.config.hasVisited.career).toBe(false)
  // `accountDidLoad` sets this because the fixture's account already has food preferences.
  expect(rootStore.settingsStore.beenPromtedForFoodPreferences).toBe(true)
})

test("a student's subject areas wait for the catalogue", async () => {
  const { rootStore, responders } = await load()
  const workspace = () => rootStore.accountService.account?.studentAppWorkspace
  // Without the catalogue, `subjectAreaKeys` falls back to the stored keys, so the student counts
  // as having subject areas while the list looked up in the catalogue is still empty.
  expect(workspace()).toMatchObject({
    hasSubjectAreas: true,
    subjectAreaKeys: ["maths"],
    subjectAreaList: [],
  })

  // "law" is in the catalogue but isn't the student's, so it must not turn up in the list below.
  const areas = ["law", "maths"].map((key) => ({ subjectAreaKey: key, name: key }))
  responders["get /v4/subject-area-categories"] = () => ({
    data: [{ subjectAreaCategoryKey: "all", name: "All", subjectAreas: areas }],
  })
  await rootStore.subjectAreaStore.getSubjectAreas()
  expect(workspace()?.subjectAreaList.map(({ name }) => name)).toEqual(["maths"])
})

test("a workspace that the app doesn't know costs only itself", async () => {
  // The cast gets a type past the compiler that the DTO doesn't have. The entry stands first, so
  // the student's workspace has to survive coming after it.
  const unknown = { type: "janitor" } as unknown as (typeof studentDto.workspaces)[number]
  const { rootStore } = await load({
    data: { ...studentDto, workspaces: [unknown, ...studentDto.workspaces] },
  })
  expect(rootStore.accountService.account?.workspaces).toHaveLength(1)
  expect(rootStore.accountService.hasRoleStudent).toBe(true)
})

/**
 * The English wording of `error.generic`, written out, so a change to that translation has to be
 * made here too.
 */
const GENERIC = "Something went wrong.\nPlease try again!"

// `failureText` takes the server's message only from a client or server problem that carries one.
// The last reply names no error status: there it is the data that makes the load fail.
test.each([
  [
    "the server's own text",
    { status: 404, data: { error: { code: 1, message: "No such user", metadata: null } } },
    "No such user",
  ],
  ["the generic text for an unreadable one", { status: 500, data: "<html>" }, GENERIC],
  [
    "the generic text for an account that can't be read",
    { data: { ...studentDto, workspaces: undefined } },
    GENERIC,
  ],
])("a failed load shows %s", async (_, reply, text) => {
  const { accountService } = (await load(reply)).rootStore
  // `initializing` has to end after a failure as well, or whatever waits for the first load would
  // wait forever.
  expect(accountService).toMatchObject({
    status: "error",
    getAccountError: text,
    initializing: false,
    hasAccount: false,
  })
})

test("a shown tooltip is sent once, and counts as unseen again when the server refuses", async () => {
  const { rootStore, requests, responders } = await load()
  const { account } = rootStore.accountService
  const isShown = () => account?.config.showFollowingTabTooltip

  // Nothing answers this request yet, so it fails. It isn't awaited here, so that the next line
  // can see the state before the answer.
  const refused = account?.updateConfig({ shownTooltips: ["HOME_FOLLOWING_TAB"] })
  expect(isShown()).toBe(false)
  await refused
  expect(isShown()).toBe(true)

  responders["put /v3/users/config"] = () => ({})
  // Emptied in place, because the fake environment goes on adding to this same array.
  requests.length = 0
  // Both calls run before any answer arrives, so the second has to be stopped by what the first
  // has already changed.
  account?.toggleTooltip("HOME_FOLLOWING_TAB")
  account?.toggleTooltip("HOME_FOLLOWING_TAB")
  expect(requests).toEqual(["put /v3/users/config"])
})

test("what only newer versions know costs neither the account nor the fields beside it", async () => {
  // The unknown provider comes first in its list, ahead of the ones that must be kept.
  const newer = {
    language: "fi",
    sex: "unsaid",
    loginMethods: [{ provider: "passkey", email: "ada@kivo.test" }, ...studentDto.loginMethods!],
  }
  const { accountService, settingsStore } = (await load({ data: { ...studentDto, ...newer } })).rootStore
  expect(accountService.account).toMatchObject({
    sex: null,
    loginMethods: studentDto.loginMethods,
    bio: studentDto.bio,
  })
  // "fi" gives way to the device's language, which `takeLoad` passes to `toAccountSnapshot`.
  expect([accountService.account?.language, settingsStore.language]).toEqual(["en", "en"])
})

test("what the app can't read of the configuration goes back to the server unchanged", async () => {
  const survey = (key: string, status: string) => ({ [key]: { key, status, statusChangeDate: 1 } })
  // Mixes what can be read with what can't: the "old" survey has a known status, while "snoozed"
  // is not among the survey statuses.
  const received = {
    appSurveyStatus: "snoozed",
    hasVisited: { market: true },
    surveys: { ...survey("old", "seen"), ...survey("new", "snoozed") },
    theme: "dark",
  }
  const { rootStore, responders } = await load({
    data: { ...studentDto, appSettings: { config: received } },
  })
  const save = jest.fn((_body: unknown) => ({}))
  responders["put /v3/users/config"] = save
  const { account } = rootStore.accountService
  expect(account?.config.surveys.get("old")?.status).toBe("seen")

  account?.setHasVisited("career")
  // `hasVisited` comes after the spread and so replaces the received one: `market` stays and
  // `career` joins it. The rest, the "new" survey included, must be sent just as it was received.
  expect(save).toHaveBeenLastCalledWith({
    config: expect.objectContaining({ ...received, hasVisited: { market: true, career: true } }),
  })
})

test("damaged studies and pictures cost neither the student role nor what is beside them", async () => {
  const [student] = studentDto.workspaces as [StudentAppWorkspaceDto]
  const damaged = {
    ...studentDto,
    profilePicture: { blurHash: "L0", original: { url: "/me.png" } },
    workspaces: [
      {
        ...student,
        semester: undefined as never,
        studyLevel: "diploma",
        orgNodeBranch: student.orgNodeBranch!.map((node) => ({ ...node!, config: { segmentation: "term" } })),
      },
    ],
  }
  const { rootStore, responders } = await load({ data: damaged })
  const { account, hasRoleStudent } = rootStore.accountService
  // A missing semester becomes 1 and the unreadable picture null, rather than the workspace being
  // dropped.
  expect([hasRoleStudent, account?.profilePicture, account?.studentAppWorkspace?.semester]).toEqual([
    true,
    null,
    1,
  ])

  const update = jest.fn((_body: unknown) => ({ data: { profilePicture: null } }))
  responders["patch /v5/account"] = update
  await account?.studentAppWorkspace?.update({ foodPreferences: "No nuts" })
  // The semester of 1 was only filled in on loading. Sending it along would overwrite the
  // student's real one on the server.
  expect(update).toHaveBeenLastCalledWith({ foodPreferences: "No nuts" })
})

describe("a student whose branch is damaged gets in, and keeps their place", () => {
  // Runs from the student's own node up to the country, each entry naming its parent. `place`
  // below has the opposite order.
  const nodes = [
    { orgNodeKey: "section", name: "Section", type: "section", parentKey: "union" },
    { orgNodeKey: "union", name: "Student union", type: "union", parentKey: "school" },
    { orgNodeKey: "school", name: "School", type: "school", parentKey: "country" },
    { orgNodeKey: "country", name: "Country", type: "country" },
  ]
  const replyWith = (orgNodeBranch: unknown) => ({
    data: { ...studentDto, workspaces: [null, { ...studentDto.workspaces[0], orgNodeBranch }] },
  })
  // Joins type and name, so one comparison covers the order, the types and the names of the whole
  // branch.
  const placeIn = ({ accountService }: RootStore) =>
    accountService.account?.studentAppWorkspace?.zyrNodeBranch.map(({ name, type }) => `${type}: ${name}`)
  const place = ["country: Country", "school: School", "union: Student union", "section: Section"]

  test.each<[string, object | null]>([
    ["null", null],
    ["an unknown type", { type: "faculty" }],
    ["no name", { name: undefined }],
    ["a number for a name", { name: 5 }],
    ["a number for a key", { orgNodeKey: 5 }],
    ["no parent", { parentKey: undefined }],
    ["a number for a parent", { parentKey: 5 }],
    [
      "children of an unknown type",
      { attachedDepartmentCount: 1, orgNodeChildCount: 1, orgNodeChildType: "faculty" },
    ],
  ])("%s, at any level", async (_, damage) => {
    for (const damaged of nodes) {
      // A `null` damage replaces the whole entry; an object overrides only the fields it names.
      const branch = nodes.map((node) => (node === damaged ? damage && { ...node, ...damage } : node))
      // Each round loads into a new store, so nothing from an earlier round can fill the gap. The
      // damaged level itself is expected too, with its proper name.
      expect(placeIn((await load(replyWith(branch))).rootStore)).toEqual(place)
    }
  })

  test("no entry of their own, or none at all", async () => {
    expect(placeIn((await load(replyWith(nodes.slice(1)))).rootStore)).toEqual(place)
    // With no branch at all, only the student's own node is left to show.
    expect(placeIn((await load(replyWith(undefined))).rootStore)).toHaveLength(1)
  })

  test("and whatever an earlier answer told of it", async () => {
    // Upper case sets these names apart from the usual ones, so the last check shows that the
    // earlier answer's names were kept.
    const named = nodes.map((node) => ({ ...node, name: node.name.toUpperCase() }))
    const { rootStore, responders } = await load(replyWith(named))
    const before = placeIn(rootStore)
    responders["get /v4/account"] = () => replyWith([null, null, null, null])
    await rootStore.accountService.getAccount()
    // Without this check, a failed reload would pass too, since it also leaves the tree alone.
    expect(rootStore.accountService.status).toBe("done")
    expect(placeIn(rootStore)).toEqual(before)
  })
})

test("food preferences change only once the server has them", async () => {
  const { rootStore, responders } = await load()
  const { accountService } = rootStore
  await accountService.updateFoodPrefs("No nuts")
  // `saveFields` is given the old text as the one to show meanwhile, so a failed request leaves
  // "vegan" in place.
  expect([accountService.updateFoodPrefsStatus, accountService.account?.foodPreferences]).toEqual([
    "error",
    "vegan",
  ])

  // The answer doesn't repeat the food preferences, so the new text has to come from the change
  // itself.
  const update = jest.fn((_body: unknown) => ({ data: { profilePicture: null } }))
  responders["patch /v5/account"] = update
  await accountService.updateFoodPrefs("No nuts")
  expect([accountService.updateFoodPrefsStatus, accountService.account?.foodPreferences]).toEqual([
    "done",
    "No nuts",
  ])
  expect(update).toHaveBeenCalledWith({ foodPreferences: "No nuts" })
})

test("only a deleted account is signed out, and no longer named in what is recorded", async () => {
  const reset = jest.spyOn(logger, "reset")
  const { rootStore, environment, responders } = await load()
  const { accountService } = rootStore
  expect(await accountService.deleteAccount()).toBe(false)
  expect([accountService.deleteAccountStatus, accountService.hasAccount]).toEqual(["error", true])
  expect(environment.authSvc.signOut).not.toHaveBeenCalled()
  expect(reset).not.toHaveBeenCalled()

  responders["delete /v3/users/user"] = () => ({})
  // Resets the stores during sign-out, so the rest of `deleteAccount` runs after its own store is
  // gone.
  jest.mocked(environment.authSvc.signOut).mockImplementation(async () => rootStore.signOutReset())
  // Not `toBe(true)`: once its store is gone, the action may answer undefined.
  expect(await accountService.deleteAccount()).not.toBe(false)
  expect(reset).toHaveBeenCalledTimes(1)
  // Read from the root store again, because `accountService` above is the store from before the
  // reset.
  expect(rootStore.accountService).toMatchObject({ hasAccount: false, deleteAccountStatus: "idle" })
})

// With no responder the answer is lost, so `mayBeDeleted` is set and a later 404 means the first
// try worked. A 401 is a clear refusal: the flag stays unset and the 404 is a failure.
test.each([
  ["was lost", undefined, true],
  ["was a refusal", () => ({ status: 401 }), false],
])("a deletion finds no user: that is a success where the answer before %s", async (_, first, isDeleted) => {
  const { rootStore, environment, responders } = await load()
  const { accountService } = rootStore
  responders["delete /v3/users/user"] = first
  expect(await accountService.deleteAccount()).toBe(false)
  responders["delete /v3/users/user"] = () => ({ status: 404 })
  expect(await accountService.deleteAccount()).toBe(isDeleted)
  expect(environment.authSvc.signOut).toHaveBeenCalledTimes(isDeleted ? 1 : 0)
})

test("a language that the server refuses leaves the device as it is, also if the account is loaded meanwhile", async () => {
  const { rootStore, responders } = await load()
  const { accountService, settingsStore } = rootStore
  const { responder, send } = heldReply()
  responders["patch /v5/account"] = responder
  // Left pending on purpose: while the status is "pending", `setAccount` returns before it hands a
  // language to the device.
  const saving = accountService.updateAccountLanguage("sv")
  await accountService.getAccount()
  expect(settingsStore.language).toBe("en")
  send({ status: 400 })
  await saving
  expect([accountService.updateAccountLanguageStatus, accountService.account?.language]).toEqual([
    "error",
    "en",
  ])
  expect(settingsStore.language).toBe("en")
})

test("another language that a reload names takes no screen away before the restart", async () => {
  // A copy, since its language is changed below and the fixture is shared with the other tests.
  const account = { ...studentDto }
  const { rootStore } = await load({ data: account })
  const { accountService, activityStore, authService, settingsStore } = rootStore
  // The main stack has to be showing before the reload, as `setAccount` asks for new categories
  // only when it isn't.
  authService.setAuthStatus(AuthStatus.Authenticated)
  activityStore.setHasUpcomingActivities("yes")
  await Promise.all([authService.checkFeatureFlags(), rootStore.getCategories()])
  expect(rootStore.showMainStack).toBe(true)

  account.language = "sv"
  await accountService.getAccount()
  // The device does take the new language; only the fetching of categories is left for the
  // restart.
  expect([settingsStore.language, rootStore.showMainStack]).toEqual(["sv", true])
})
