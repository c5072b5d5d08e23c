/*
 * Defines what an account holds and makes the sample ones in layers: `newAccount` fills in each
 * default, `settledAccount` lays the marks of long use over them, and the entries in
 * `createAccounts` add what is particular to a person. The identity provider's users are derived
 * from the same list, so `userKey` and `uid` agree, and so do the email addresses. Times are
 * milliseconds counted from the moment of the call.
 */
import type { Image } from "../pictures/image"
import { image } from "../pictures/image"
import type { IdentityUser } from "../identity/IdentityUser"
import { newIdentityUser } from "../identity/IdentityUser"

/*
 * The people that one can sign in as. Every password is "kivo-sample".
 *
 * ada@kivo.test     a student in Sweden, verified, with the career features: the one to try things out with
 *                   (as 010412-2387 the outside membership registries know her too)
 * otto@kivo.test    a student who also runs two departments, so he edits and scans
 * freja@kivo.test   a student in Denmark: no career features, counts in study years
 * uma@kivo.test     has signed up, but not confirmed her email address
 * nils@kivo.test    has an account from elsewhere, without the student role
 */
const SAMPLE_PASSWORD = "kivo-sample"

/**
 * `type` tells the two kinds of workspace apart, so check it before reading any other field.
 */
export type StudentWorkspace = {
  type: "student"
  foodPreferences: string | null
  orgNodeKey: string
  semester: number
  studyLevel: string
  subjectAreaKeys: string[]
  /**
   * A moment in milliseconds. Ada's lies 200 days ahead; the `student` helper leaves it null.
   */
  verifiedStudentUntil: number | null
}

export type DepartmentWorkspace = {
  type: "department"
  departmentKey: string
  role: "admin" | "member"
  lastUsedAt: number
}

/**
 * The values are `unknown` and no key is promised, so a reader has to narrow each setting before
 * using it.
 */
export type AccountConfig = Record<string, unknown>

export type Account = {
  userKey: string
  /**
   * The object itself is always there; a missing address shows as nulls within it.
   */
  address: { address: string | null; latitude: number | null; longitude: number | null }
  bio: string | null
  createdAt: number
  firstName: string
  lastName: string
  email: string
  phone: string | null
  websiteUrl: string | null
  facebookUrl: string | null
  easterUrl: string | null
  instagramUrl: string | null
  linkedinUrl: string | null
  tiktokUrl: string | null
  twitterUrl: string | null
  youtubeUrl: string | null
  additionalEmails: string[] | null
  loginMethods: { provider: "google" | "apple" | "password"; email: string }[]
  language: "en" | "sv"
  profilePicture: Image | null
  sex: "male" | "female" | "other" | null
  appSettings: {
    config: AccountConfig
    enableAutoSubscribeToPost: boolean
    enableAutoConfirmConnectCompany: boolean
  }
  /**
   * One person may hold both kinds, as Otto does with one student and two department workspaces.
   * The list may also be empty, which is how Nils lacks the student role.
   */
  workspaces: (StudentWorkspace | DepartmentWorkspace)[]
}

/**
 * The given fields are spread last and so win over the defaults. The spread is shallow: a given
 * `appSettings` replaces the default object as a whole, so it has to bring its `config` and both
 * flags along.
 */
export const newAccount = (
  account: Pick<Account, "userKey" | "firstName" | "lastName" | "email"> & Partial<Account>,
): Account => ({
  address: { address: null, latitude: null, longitude: null },
  bio: null,
  createdAt: Date.now(),
  phone: null,
  websiteUrl: null,
  facebookUrl: null,
  easterUrl: null,
  instagramUrl: null,
  linkedinUrl: null,
  tiktokUrl: null,
  twitterUrl: null,
  youtubeUrl: null,
  additionalEmails: null,
  loginMethods: [{ provider: "password", email: account.email }],
  language: "en",
  profilePicture: null,
  sex: null,
  appSettings: { config: {}, enableAutoSubscribeToPost: true, enableAutoConfirmConnectCompany: false },
  workspaces: [],
  ...account,
})

const DAY = 24 * 3600 * 1000

/** Someone who has used the app for a while: no introductions in the way. */
const settledConfig = (): AccountConfig => ({
  appSurveyStatus: "unpresented",
  discardedOnboardings: ["APP_ONBOARDING", "CAREER_ONBOARDING"],
  dismissedAnnouncements: [],
  hasVisited: { career: true },
  hideViewCareerFeedCta: false,
  lastJobsVisitDate: Date.now() - 3 * DAY,
  shownTooltips: [
    "ACTIVITY_DETAIL_GO_TO_TICKET_ACTION_BUTTON",
    "CALENDAR_TAB",
    "HOME_FOLLOWING_TAB",
    "HOME_UPCOMING_TAB",
    "TICKET_TYPE_CARD_COUNTER",
  ],
  surveys: {},
})

/**
 * `more` comes last, so `{ semester: 8, studyLevel: "master" }` replaces the fifth semester and
 * the bachelor level and leaves the rest.
 */
const student = (orgNodeKey: string, more: Partial<StudentWorkspace> = {}): StudentWorkspace => ({
  type: "student",
  foodPreferences: null,
  orgNodeKey,
  semester: 5,
  studyLevel: "bachelor",
  subjectAreaKeys: [],
  verifiedStudentUntil: null,
  ...more,
})

/**
 * Each call reads the clock, so Otto's two departments were last used at about the same moment, a
 * day ago.
 */
const admin = (departmentKey: string): DepartmentWorkspace => ({
  type: "department",
  departmentKey,
  role: "admin",
  lastUsedAt: Date.now() - DAY,
})

/**
 * Three layers: what the caller gives wins over the values here, and these win over those of
 * `newAccount`. `settledConfig` runs once per account, so no two accounts share a settings object
 * that one of them might change.
 */
const settledAccount = (account: Parameters<typeof newAccount>[0]) =>
  newAccount({
    createdAt: Date.now() - 400 * DAY,
    profilePicture: image("portrait", account.userKey),
    appSettings: {
      config: settledConfig(),
      enableAutoSubscribeToPost: true,
      enableAutoConfirmConnectCompany: false,
    },
    ...account,
  })

/**
 * Uma and Nils come straight from `newAccount`: created just now, without a picture and with an
 * empty `config`, so nothing marks the introductions as discarded for them. Each call makes new
 * objects, so changes to one list of accounts don't show in another.
 */
export const createAccounts = (): Account[] => [
  settledAccount({
    userKey: "user-ada",
    firstName: "Ada",
    lastName: "Lindqvist",
    email: "ada@kivo.test",
    additionalEmails: ["ada.lindqvist@student.fyrisvalla.test"],
    bio: "Fifth semester, third choir. Ask me about fermentation.",
    instagramUrl: "https://www.instagram.com/example.ada",
    workspaces: [
      student("teknologkaren-fyris--datateknik", {
        foodPreferences: "Vegetarian",
        subjectAreaKeys: ["computer-science", "interaction-design"],
        verifiedStudentUntil: Date.now() + 200 * DAY,
      }),
    ],
  }),
  settledAccount({
    userKey: "user-otto",
    firstName: "Otto",
    lastName: "Bergström",
    email: "otto@kivo.test",
    workspaces: [
      student("fyrisvalla-studentkar--juridik", {
        subjectAreaKeys: ["law"],
        semester: 8,
        studyLevel: "master",
      }),
      admin("fyris-spexet"),
      admin("klubb-kajplats"),
    ],
  }),
  settledAccount({
    userKey: "user-freja",
    firstName: "Freja",
    lastName: "Mikkelsen",
    email: "freja@kivo.test",
    workspaces: [student("oresund-studenterforening--humaniora", { semester: 3 })],
  }),
  newAccount({
    userKey: "user-uma",
    firstName: "Uma",
    lastName: "Sandell",
    email: "uma@kivo.test",
    workspaces: [student("norrskens-studentkar", { semester: 1 })],
  }),
  newAccount({ userKey: "user-nils", firstName: "Nils", lastName: "Ekdahl", email: "nils@kivo.test" }),
]

/** The same people at the identity provider. */
export const createIdentityUsers = (): IdentityUser[] =>
  createAccounts().map(({ userKey, email, createdAt }) =>
    newIdentityUser({
      uid: userKey,
      email,
      createdAt,
      password: SAMPLE_PASSWORD,
      emailVerified: email !== "uma@kivo.test",
    }),
  )
