import { studentDto } from "./accountDto.fixture"
import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

const load = async (reply: { status?: number; data?: unknown } = { data: studentDto }) => {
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
  expect(account?.studentAppWorkspace?.zyrNode.branch.map(({ key }) => key)).toEqual(["country", "school"])
  expect(account?.hasCareerEnabled).toBe(true)
  expect(rootStore.uiStore.showCalendarTabTooltip).toBe(false)
  // The server holds a null there, which the model doesn't know.
  expect(account?.config.hasVisited.career).toBe(false)
  expect(rootStore.settingsStore.beenPromtedForFoodPreferences).toBe(true)
})

test("a workspace that the app doesn't know costs only itself", async () => {
  const unknown = { type: "janitor" } as unknown as (typeof studentDto.workspaces)[number]
  const { rootStore } = await load({
    data: { ...studentDto, workspaces: [unknown, ...studentDto.workspaces] },
  })
  expect(rootStore.accountService.account?.workspaces).toHaveLength(1)
  expect(rootStore.accountService.hasRoleStudent).toBe(true)
})

const GENERIC = "Something went wrong.\nPlease try again!"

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

  const refused = account?.updateConfig({ shownTooltips: ["HOME_FOLLOWING_TAB"] })
  expect(isShown()).toBe(false)
  await refused
  expect(isShown()).toBe(true)

  responders["put /v3/users/config"] = () => ({})
  requests.length = 0
  account?.toggleTooltip("HOME_FOLLOWING_TAB")
  account?.toggleTooltip("HOME_FOLLOWING_TAB")
  expect(requests).toEqual(["put /v3/users/config"])
})
