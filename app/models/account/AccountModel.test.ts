/** @jest-environment node */
import { when } from "mobx"

import { updates } from "@/platform/updates/updates"
import { updateAccount } from "@/services/api/account/updateAccount"
import { delay } from "@/utils/delay"

import { openChanges } from "../helpers/openChanges"
import { setUpBackendStores } from "../helpers/setUpBackendStores"

// Jest lifts these mock calls above the imports, so the factory may not use an imported binding.
// It fetches the fixture with jest.requireActual instead.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)
// With the restart as a bare mock, a test can count the calls and go on running after one.
jest.mock("@/platform/updates/updates", () => ({ updates: { restart: jest.fn() } }))

const PROFILE = "/student-app/v5/account"
const ACCOUNT = "/student-app/v4/account"
const CONFIG = "/student-app/v3/users/config"

const backend = setUpBackendStores()
// mockClear forgets the calls but keeps an implementation, so one set with mockImplementation
// stays in place for the tests that follow.
beforeEach(() => jest.mocked(updates.restart).mockClear())

/**
 * Signs in and forgets the requests this took, so that a test which lists requests finds only
 * those made afterwards. The check also narrows the type, so callers get a workspace that can't be
 * undefined.
 */
const signInAda = async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  const { account } = rootStore.accountService
  if (!account?.studentAppWorkspace) throw new Error("Ada is a student")
  await backend.control.forgetRequests()
  return { rootStore, account, workspace: account.studentAppWorkspace }
}

/** A restart comes once nothing is open any more. */
const allQuiet = async () => {
  await openChanges.whenEmpty()
  // A restart may follow a moment after the last change has closed. Without this pause, an
  // expected count of 0 could pass too early.
  await delay(10)
}

/** What the server has, as a fresh start of the app would read it. */
const savedAccount = async () => (await signInAda()).account

test("a refused change takes back only itself, and leaves what was saved beside it", async () => {
  const { account, workspace } = await signInAda()
  // The delay keeps the refusal back while the other two changes are made. Only the first PATCH
  // gets this reply.
  await backend.control.replyWith({ method: "PATCH", path: PROFILE, status: 400, delayMs: 500 })

  // None of the three is awaited here, as they have to overlap, and the expectations below must
  // see the values before any answer.
  const refused = account.update({ firstName: "Adina", bio: "New" })
  const accepted = account.update({ lastName: "Ek" })
  const studies = workspace.update({ semester: 9, foodPreferences: "Vegan" })
  expect(account).toMatchObject({ fullName: "Adina Ek", bio: "New" })
  expect(workspace.semester).toBe(9)
  await Promise.all([refused, accepted, studies])

  expect(await refused).toBe(false)
  // The name went from "Adina Ek" to "Ada Ek": the refused first name is taken back, while the
  // last name from the accepted change stays.
  expect(account).toMatchObject({ fullName: "Ada Ek", foodPreferences: "Vegan" })
  expect(await savedAccount()).toMatchObject({
    fullName: "Ada Ek",
    bio: account.bio,
    foodPreferences: "Vegan",
  })
})

test("a picture changes with the reply, and a reply from before doesn't bring the old one back", async () => {
  const { account } = await signInAda()
  const [before] = [account.profilePicture?.url.lg]
  // The first request is answered last, after the new picture has come.
  await backend.control.replyWith({ method: "PATCH", path: PROFILE, delayMs: 500 })

  const slow = account.update({ bio: "Slow" })
  const picture = account.updateAvatar({ base64: "aGVq", fileName: "me.png", fileType: "image/png" })
  // The status is set before the first yield, so it can be read right after the call. The picture
  // can't change yet, because update puts the present picture in place of the file among the
  // fields it shows.
  expect(account.updateAvatarStatus).toBe("pending")
  expect(account.profilePicture?.url.lg).toBe(before)
  await picture
  const after = account.profilePicture?.url.lg
  await slow
  // In order: the picture did change, the late reply to the bio left the new one in place, and the
  // status is back to idle.
  expect([after === before, account.profilePicture?.url.lg, account.updateAvatarStatus]).toEqual([
    false,
    after,
    "idle",
  ])
  // A reply that says nothing of the picture must not be taken for one without a picture.
  await backend.control.replyWith({ method: "PATCH", path: PROFILE, body: {} })
  await account.update({ enableAutoConfirmConnectCompany: true })
  expect(account.profilePicture?.url.lg).toBe(after)

  await account.deleteAvatar()
  expect(account.profilePicture).toBeNull()
})

test("the server ends with what was said last, however long the first request takes", async () => {
  const { rootStore, account } = await signInAda()
  const { accountService } = rootStore
  await backend.control.replyWith({ method: "PATCH", path: PROFILE, delayMs: 300 })
  // Each pair says one thing and then its opposite without waiting. The second of each pair has to
  // win, both here and on the server, although the first request is held up for 300 ms.
  void accountService.updateFoodPrefs("Vegan")
  void accountService.updateFoodPrefs("Nut allergy")
  accountService.setAutoConfirmConnect(true)
  accountService.setAutoConfirmConnect(false)
  void account.updateAvatar({ base64: "aGVq", fileName: "me.png", fileType: "image/png" })
  void account.deleteAvatar()
  await openChanges.allAnswered()

  const said = {
    foodPreferences: "Nut allergy",
    enableAutoConfirmConnectCompany: false,
    profilePicture: null,
  }
  expect(account).toMatchObject(said)
  expect(await savedAccount()).toMatchObject(said)
})

test("an answer from before undoes neither a change nor what a later load has brought", async () => {
  const { rootStore, account } = await signInAda()
  const { getAccount } = rootStore.accountService
  await getAccount()
  const atFirst = await backend.readReply(ACCOUNT)
  // Replays the body read before any change, half a second late, so that it arrives after whatever
  // happens in the meantime.
  const answerLate = () =>
    backend.control.replyWith({ method: "GET", path: ACCOUNT, body: atFirst, delayMs: 500 })

  await answerLate()
  // This load starts before the three changes and ends after them. Its old values must give way to
  // what was changed here since.
  const older = getAccount()
  await account.studentAppWorkspace?.update({ semester: 9 })
  await account.update({ bio: "New" })
  await account.updateConfig({ dismissedAnnouncements: ["welcome"] })
  await older
  const changed = { bio: "New", config: { dismissedAnnouncements: ["welcome"] } }
  expect(account).toMatchObject({ ...changed, studentAppWorkspace: { semester: 9 } })

  await answerLate()
  const oldest = getAccount()
  // This change is made through another sign-in, so the first account has no change of its own to
  // hold on to. Only the later load brings "Ek", and the older load, which ends last, must not
  // replace it.
  await (await savedAccount()).update({ lastName: "Ek" })
  await getAccount()
  await oldest
  expect(account).toMatchObject({ ...changed, lastName: "Ek" })
})

test("an answer that got lost leaves the account as the server has it", async () => {
  const { account } = await signInAda()
  await backend.control.replyWith({ method: "PATCH", path: PROFILE, lose: true })
  // The change reached the server but its answer did not, so update reports false. The account
  // shows the bio again later, and when rejects if that takes over five seconds.
  expect(await account.update({ bio: "Lost" })).toBe(false)
  await when(() => account.bio === "Lost", { timeout: 5000 })
})

test("configurations go out one at a time, each whole, and keep what was saved when one fails", async () => {
  const { account } = await signInAda()
  const seen = async () => (await backend.control.requests(CONFIG)).map(({ body }) => body)
  await backend.control.replyWith({ method: "PUT", path: CONFIG, status: 400, delayMs: 500 })

  // This one is refused after 500 ms, and the three calls below are made while it is open.
  void account.updateConfig({ shownTooltips: [] })
  account.dimissAnnouncement("welcome")
  account.dimissAnnouncement("welcome")
  account.setHasVisited("career")
  expect(await seen()).toHaveLength(0)
  await openChanges.allAnswered()

  // The refused change had emptied the shown tooltips. Taking it back restores CALENDAR_TAB, so
  // this tooltip counts as shown again.
  expect(account.config.showCalendarTabTooltip).toBe(false)
  // Four calls make two requests. The second carries the later changes together with the restored
  // tooltips, and "welcome" stands in it once although it was dismissed twice.
  expect(await seen()).toEqual([
    { config: expect.objectContaining({ shownTooltips: [] }) },
    {
      config: expect.objectContaining({
        shownTooltips: expect.arrayContaining(["CALENDAR_TAB"]),
        dismissedAnnouncements: ["welcome"],
      }),
    },
  ])
})

test("subject areas show at once, and the same ones in another order change nothing", async () => {
  const { workspace } = await signInAda()
  const tick = (...keys: string[]) => Object.fromEntries(keys.map((key) => [key, true]))

  // A key set to false counts as not chosen, so this leaves the two areas already there, merely in
  // another order.
  const same = workspace.update({
    subjectAreas: { ...tick("interaction-design", "computer-science"), law: false },
  })
  expect(workspace.hasUpdatedSubjectAreas).toBe(false)
  expect(workspace.subjectAreaKeys).toEqual(["computer-science", "interaction-design"])
  await same

  const other = workspace.update({ subjectAreas: tick("music", "law") })
  expect(workspace.hasUpdatedSubjectAreas).toBe(true)
  // The order shown here is law, music, while the account read afresh below gives music, law.
  expect(workspace.subjectAreaKeys).toEqual(["law", "music"])
  await other
  expect((await savedAccount()).studentAppWorkspace?.subjectAreaKeys).toEqual(["music", "law"])
})

// The columns are the title, the key of the place, the status of the reply and the expected number
// of restarts.
test.each([
  ["the same place", "teknologkaren-fyris--datateknik", 200, 0],
  ["another place", "teknologkaren-fyris--kemi", 200, 1],
  ["another place that the server refuses", "teknologkaren-fyris--kemi", 400, 0],
])("saving %s restarts the app once or not at all", async (_, place, status, restarts) => {
  const { account, workspace } = await signInAda()
  if (status !== 200) await backend.control.replyWith({ method: "PATCH", path: PROFILE, status })
  const saved = workspace.update({ orgNodeKeys: ["-KouqULtbLirwuD5cBYD", place] })
  // Checks at the moment of the restart that the bio, saved alongside the place, is no longer
  // pending.
  const restart = jest.fn(() => Promise.resolve(expect(account.updateStatus).not.toBe("pending")))
  jest.mocked(updates.restart).mockImplementation(restart)
  await Promise.all([saved, account.update({ bio: "Moved" })])
  await allQuiet()
  expect(updates.restart).toHaveBeenCalledTimes(restarts)
})

test("a new place of study whose answer gets lost restarts the app once the account names it", async () => {
  const { workspace } = await signInAda()
  await backend.control.replyWith({ method: "PATCH", path: PROFILE, lose: true })
  const restart = new Promise<void>((resolve) => {
    // The restart itself is the signal: if it never comes, the test runs into its time limit.
    jest.mocked(updates.restart).mockImplementationOnce(async () => resolve())
  })
  await workspace.update({ orgNodeKeys: ["teknologkaren-fyris--kemi"] })
  await restart
})

test("a new place of study restarts the app also if a load names it before the answer to its change", async () => {
  const { rootStore, workspace } = await signInAda()
  const orgNodeKey = "teknologkaren-fyris--kemi"
  // Sets the place on the server without going through the workspace, so that the load below
  // already names it while the workspace's own change is unanswered. By the time that answer
  // comes, the account holds the new place, and the restart must still happen once.
  await rootStore.env.api.call(updateAccount({ orgNodeKey }))
  await backend.control.replyWith({ method: "PATCH", path: PROFILE, delayMs: 500 })
  const moved = workspace.update({ orgNodeKeys: [orgNodeKey] })
  await rootStore.accountService.getAccount()
  await moved
  await allQuiet()
  expect(updates.restart).toHaveBeenCalledTimes(1)
})

test("subject areas that are on their way aren't called saved by a form without any", async () => {
  const { workspace } = await signInAda()
  const saving = workspace.update({ subjectAreas: { law: true } })
  // A form without subject areas has nothing to save. It ends at once and must leave the status of
  // the open change alone.
  await workspace.update({})
  expect(workspace.updateStatus).toBe("pending")
  await saving
})

test("a restart for a new place of study waits for all that is changed until then", async () => {
  const { workspace } = await signInAda()
  let endFirst = () => {}
  let endSecond = () => {}
  // The promise stands for a change that stays open until endFirst is called. The executor runs at
  // once, so endFirst is set by then.
  openChanges.add(new Promise<void>((resolve) => (endFirst = resolve)))
  await workspace.update({ orgNodeKeys: ["teknologkaren-fyris--kemi"] })
  // Added while the first is still open, so there is no moment in between with nothing open.
  // Ending the first alone must not bring the restart.
  openChanges.add(new Promise<void>((resolve) => (endSecond = resolve)))
  endFirst()
  await delay(10)
  expect(updates.restart).not.toHaveBeenCalled()
  endSecond()
  await allQuiet()
  expect(updates.restart).toHaveBeenCalledTimes(1)
})

test("a new place of study restarts the app once whoever was refused something else has read it", async () => {
  const { account, workspace } = await signInAda()
  await workspace.zyrNode.parent?.getChildren()
  const place = "teknologkaren-fyris--kemi"
  await backend.control.replyWith({ method: "PATCH", path: PROFILE, status: 400, delayMs: 300 })
  let read = () => {}
  const tellRefusal = async (saving: Promise<unknown>) => {
    // Promise.all settles a few microtasks later than the promise itself, so the message opens
    // slightly after the refusal is known. The restart must not slip into that gap.
    await Promise.all([saving])
    openChanges.add(new Promise<void>((resolve) => (read = resolve)))
  }
  const told = tellRefusal(account.update({ firstName: "Adina" }))
  // The name change was sent first and so gets the refusal, while the place is saved.
  expect(await workspace.update({ orgNodeKeys: [place] })).toBe(true)
  await told
  await delay(10)
  expect(updates.restart).not.toHaveBeenCalled()
  // While the restart waits, the profile form already starts with the new place.
  expect(account.defaultFormValues.orgNodeKeys.at(-1)).toBe(place)

  read()
  await allQuiet()
  expect(updates.restart).toHaveBeenCalledTimes(1)
})

// A student placed on a country has no school, hence undefined. The code "se" is also what
// countryCode falls back to, so the key of the country is compared as well.
test.each([
  ["a school", "norrskens-universitet", "norrskens-universitet", "-KouqULtbLirwuD5cBYD", "se"],
  ["a country", "-LgqkjhHmRdMnBoi1ja6", undefined, "-LgqkjhHmRdMnBoi1ja6", "dk"],
])("a student placed directly on %s has it", async (_, place, school, country, code) => {
  await (await signInAda()).workspace.update({ orgNodeKeys: [place] })
  const { account, workspace } = await signInAda()
  expect([workspace.school?.key, workspace.country?.key, account.countryCode]).toEqual([
    school,
    country,
    code,
  ])
})
