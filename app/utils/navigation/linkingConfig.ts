import type { LinkingOptions, PathConfigMap } from "@react-navigation/native"
import { hasTab } from "./hasTab"
import { keyList } from "./keyList"
import type { BottomTabParamList, RootStackParamList } from "./routes"

type LinkingConfig = NonNullable<LinkingOptions<RootStackParamList>["config"]>

const keyListPath = <Name extends string>(segment: string, parameter: Name) => ({
  path: `${segment}/:${parameter}(${keyList.pattern})`,
  parse: { [parameter]: keyList.parse },
  stringify: { [parameter]: keyList.stringify },
})

/** Links shared by earlier versions lack the key of what the post is about. The post tells. */
const postPath = (segment: string, ownerKey: string) => ({
  path: `${segment}/:${ownerKey}/:postKey/:section?`,
  alias: [`${segment}/:postKey`],
})

/** No link leads to these pages. With an address of its own, each is still there after a reload. */
const pages = (...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, { path: name, exact: true }]))

/** The tabs of all students: each student has some of them. */
const tabs = {
  // No screen shows a choice of activities.
  calendarStack: {
    initialRouteName: "calendar",
    screens: { calendar: { path: "activities", alias: ["activities/:activityKeys"] } },
  },
  homeStack: {
    initialRouteName: "home",
    screens: {
      home: "home",
      activityDetail: "activityDetail/:activityKey",
      activityPost: postPath("activityPost", "activityKey"),
      departmentDetail: "department/:departmentKey",
      departmentPost: postPath("departmentPost", "departmentKey"),
      ticketStack: { screens: { ticketScreen: "ticket/:activityKey" } },
    },
  },
  membershipStack: {
    initialRouteName: "membershipTypes",
    screens: { membershipTypes: "memberships", membershipDetail: "membership/:membershipTypeKey" },
  },
  explorerStack: {
    initialRouteName: "campusExplorer",
    screens: {
      campusExplorer: { screens: pages("forYou", "explorer") },
      departments: keyListPath("departments", "departmentKeys"),
    },
  },
  careerStack: {
    initialRouteName: "careerExplorer",
    screens: {
      careerExplorer: { path: "companies", screens: pages("companiesTab", "jobsTab") },
      companies: keyListPath("companies", "companyKeys"),
      companyPost: postPath("companyPost", "companyKey"),
      companyProfile: "company/:companyKey/:companyQrKey?",
      jobs: keyListPath("jobs", "jobKeys"),
      jobScreen: "job/:jobKey",
    },
  },
  offersStack: {
    initialRouteName: "offersExplorer",
    screens: {
      ...pages("offersExplorer"),
      offerDetail: "offer/:offerKey",
      offerSelect: "offers/:ownerKey/:ownerType",
    },
  },
  notificationStack: { initialRouteName: "notifications" },
} as const

type Tab = { initialRouteName: string; screens?: Record<string, unknown> }

const toLinkingConfig = (bottomTabs: Partial<Record<keyof typeof tabs, Tab>>): LinkingConfig => ({
  initialRouteName: "bottomTabs",
  screens: {
    membershipCheckoutStack: "membershipApplication/:membershipTypeKey",
    membershipInvite: "membershipInvite/:membershipApplicationKey",
    claimTicket: "claimTicket/:emailTicketTransferKey",
    notifications: "notifications",
    notificationDetail: "notification/:notificationKey",
    ...pages("profile"),
    settingsStack: { screens: pages("settingsMenu") },
    ticketScanner: "ticketScanner/:activityKey/:sessionId?",
    bottomTabs: { initialRouteName: "homeStack", screens: bottomTabs as PathConfigMap<BottomTabParamList> },
  },
})

/** What each link path opens while the signed-in routes are up. */
export const authenticatedLinkingConfig = toLinkingConfig(tabs)

/** The same for one student: the home tab opens what belongs to a tab that the student lacks. */
export const getAuthenticatedLinkingConfig = (hasCareerEnabled: boolean) => {
  const shown: Partial<Record<keyof typeof tabs, Tab>> = {}
  const homeScreens: Record<string, unknown> = { ...tabs.homeStack.screens }
  for (const name of Object.keys(tabs) as (keyof typeof tabs)[]) {
    const tab: Tab = tabs[name]
    if (hasTab(name, hasCareerEnabled)) shown[name] = tab
    else {
      Object.assign(homeScreens, tab.screens)
      // Only a tab's own first screen is missing elsewhere.
      delete homeScreens[tab.initialRouteName]
    }
  }
  return toLinkingConfig({ ...shown, homeStack: { initialRouteName: "home", screens: homeScreens } })
}

export const unauthenticatedLinkingConfig: LinkingConfig = {
  initialRouteName: "landingPage",
  screens: {
    landingPage: "landingPage",
    signup: "signup",
    ticketScanner: "ticketScanner/:activityKey/:sessionId?",
    verifyAccount: "verifyAccount",
  },
}

/** Opened by a push message that the app does not know. */
export const FALLBACK_NOTIFICATION_PATH = "notifications"
