/*
 * Lets simulated students edit their account: texts, switches, studies, language, picture and
 * dismissed hints. For each of these, `invent` picks a new value from the one shown, `change`
 * sends it through the account service, `read` takes it from the app and `find` takes it from the
 * server's state. `read` and `find` have to give the same shape, because the two are compared by
 * structure. `read` gives undefined until the account has loaded, and `change` relies on the
 * account being there.
 */
import type { UpdateAccountDto } from "@/services/api/account/updateAccount"
import { delay } from "@/utils/delay"

import type { State } from "../../../../backend/createState"
import type { TooltipId } from "../../account/TooltipId"
import { ANSWER_LIMIT, type Matter, outcomeOf, type Topic } from "./Matter"
import type { Person } from "./people"

/**
 * Kept in alphabetical order: `invent` filters this list while `read` and `find` sort theirs, so
 * the same choice makes the same array everywhere.
 */
const SUBJECT_AREAS = ["computer-science", "interaction-design", "law", "music"]
/**
 * There have to be at least two, or `place` would have nothing to move to.
 */
const PLACES = ["teknologkaren-fyris--datateknik", "teknologkaren-fyris--kemi"]
const PICTURE = { base64: "aGVq", fileName: "me.png", fileType: "image/png" } as const

type Workspace = Extract<State["accounts"][number]["workspaces"][number], { type: "student" }>

/**
 * The person must be among the server's accounts. The `!` checks nothing at run time, and a
 * missing one would fail at the first property read.
 */
const recordOf = ({ accounts }: State, { userKey }: Person) =>
  accounts.find((account) => account.userKey === userKey)!
const studiesOf = (state: State, person: Person) =>
  recordOf(state, person).workspaces.find(
    (workspace): workspace is Workspace => workspace.type === "student",
  )!

/**
 * Null is a value here, a text that isn't filled in, and can be changed like any other. Only
 * undefined means that nothing has loaded.
 */
const text = (name: "firstName" | "lastName" | "bio"): Matter<string | null> => ({
  name,
  invent: (words) => words,
  read: ({ accountService }) => accountService.account?.[name],
  change: async ({ accountService }, value) =>
    outcomeOf(await accountService.account!.update({ [name]: value })),
  find: (state, person) => recordOf(state, person)[name],
})

/**
 * The app shows the switch on the account itself, while the server keeps it under `appSettings`,
 * hence the different paths in `read` and `find`.
 */
const setting = (name: "enableAutoConfirmConnectCompany" | "enableAutoSubscribeToPost"): Matter<boolean> => ({
  name,
  invent: (_, shown) => !shown,
  read: ({ accountService }) => accountService.account?.[name],
  change: async ({ accountService }, value) =>
    outcomeOf(await accountService.account!.update({ [name]: value } as UpdateAccountDto)),
  find: (state, person) => recordOf(state, person).appSettings[name],
})

/**
 * Both ways of saving have to end up in the student workspace on the server and on the account in
 * the app, since `find` and `read` look nowhere else.
 */
const foodPreferences: Matter<string | null> = {
  name: "foodPreferences",
  invent: (words) => words,
  read: ({ accountService }) => accountService.account?.foodPreferences,
  /** In the profile, or at the checkout. */
  change: async ({ accountService }, value) =>
    outcomeOf(
      Math.random() < 0.5
        ? await accountService.account!.studentAppWorkspace!.update({ foodPreferences: value })
        : await accountService.updateFoodPrefs(value!),
    ),
  find: (state, person) => studiesOf(state, person).foodPreferences,
}

const semester: Matter<number> = {
  name: "semester",
  // Goes round from 1 to 12 and so differs from what is shown: 3 becomes 4, and 12 becomes 12 % 12
  // + 1 = 1.
  invent: (_, shown) => (shown % 12) + 1,
  read: ({ accountService }) => accountService.account?.studentAppWorkspace?.semester,
  change: async ({ accountService }, value) =>
    outcomeOf(await accountService.account!.studentAppWorkspace!.update({ semester: value })),
  find: (state, person) => studiesOf(state, person).semester,
}

const subjectAreas: Matter<string[]> = {
  name: "subjectAreas",
  // Each area has an even chance, so the choice may be empty or the same as before.
  invent: () => SUBJECT_AREAS.filter(() => Math.random() < 0.5),
  // The order of the keys says nothing, but the comparison would notice it. `toSorted` makes a
  // copy and leaves the store's own array as it is.
  read: ({ accountService }) => accountService.account?.studentAppWorkspace?.subjectAreaKeys.toSorted(),
  change: async ({ accountService }, value) => {
    // Each area is sent with a yes or a no, so that dropped ones are unticked: ["law"] becomes
    // true for law and false for the other three.
    const ticked = Object.fromEntries(SUBJECT_AREAS.map((key) => [key, value.includes(key)]))
    return outcomeOf(await accountService.account!.studentAppWorkspace!.update({ subjectAreas: ticked }))
  },
  find: (state, person) => studiesOf(state, person).subjectAreaKeys.toSorted(),
}

const place: Matter<string> = {
  name: "place of study",
  invent: (_, shown) => PLACES.find((key) => key !== shown),
  read: ({ accountService }) => {
    const studies = accountService.account?.studentAppWorkspace
    // A move that is still to come goes before the present place, because the server's
    // `orgNodeKey` is compared with what was chosen last.
    return studies && (studies.nextZyrNode ?? studies.zyrNode.key)
  },
  change: async ({ accountService }, value) =>
    outcomeOf(await accountService.account!.studentAppWorkspace!.update({ orgNodeKeys: [value] })),
  find: (state, person) => studiesOf(state, person).orgNodeKey,
}

const language: Matter<"en" | "sv"> = {
  name: "language",
  invent: (_, shown) => (shown === "en" ? "sv" : "en"),
  read: ({ accountService }) => accountService.account?.language,
  // The result is read from the status once the call has ended: "done" counts as done, undefined
  // as no answer, and anything else as refused.
  async change({ accountService }, value) {
    await accountService.updateAccountLanguage(value, false)
    return outcomeOf(accountService.updateAccountLanguageStatus)
  },
  find: (state, person) => recordOf(state, person).language,
}

const picture: Matter<boolean> = {
  name: "picture",
  // Without a picture there is only uploading. With one, half of the tries upload again and the
  // others delete it.
  invent: (_, shown) => !shown || Math.random() < 0.5,
  // False means an account without a picture, undefined that there is no account yet.
  read: ({ accountService }) => accountService.account && accountService.account.profilePicture !== null,
  change: async ({ accountService }, value) => {
    const account = accountService.account!
    return outcomeOf(await (value ? account.updateAvatar(PICTURE) : account.deleteAvatar()))
  },
  find: (state, person) => recordOf(state, person).profilePicture !== null,
}

/** They are put away once, for good. */
const hint = (name: string, list: "dismissedAnnouncements" | "shownTooltips"): Matter<boolean> => ({
  name,
  // Once it has been put away there is nothing more to say, and undefined makes the student skip
  // it.
  invent: (_, shown) => (shown ? undefined : true),
  read: ({ accountService }) => accountService.account?.config[list].includes(name),
  async change({ accountService }) {
    const account = accountService.account!
    if (list === "dismissedAnnouncements") return outcomeOf(await account.dimissAnnouncement(name))
    account.toggleTooltip(name as TooltipId)
    // Nothing else tells whether the server has refused it.
    await delay(ANSWER_LIMIT)
    // The account is looked up again, because the one from before the wait may have been replaced.
    // A name that has been taken off the list again counts as refused.
    return accountService.account?.config[list].includes(name) ? "shows" : "refused"
  },
  find: (state, person) => (recordOf(state, person).appSettings.config[list] as string[]).includes(name),
})

export const accountTopic: Topic = {
  matters: [
    text("firstName"),
    text("lastName"),
    text("bio"),
    setting("enableAutoConfirmConnectCompany"),
    setting("enableAutoSubscribeToPost"),
    foodPreferences,
    semester,
    subjectAreas,
    place,
    language,
    picture,
    hint("announcement of the fair", "dismissedAnnouncements"),
    hint("announcement of the ball", "dismissedAnnouncements"),
    hint("tooltip of the map", "shownTooltips"),
  ],
  loads: [({ accountService }) => accountService.getAccount()],
}
