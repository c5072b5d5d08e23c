import type { LinkingOptions } from "@react-navigation/native"
import { keyList } from "./keyList"
import type { RootStackParamList } from "./routes"

type LinkingConfig = NonNullable<LinkingOptions<RootStackParamList>["config"]>

const keyListPath = <Name extends string>(segment: string, parameter: Name) => ({
  path: `${segment}/:${parameter}`,
  parse: { [parameter]: keyList.parse },
  stringify: { [parameter]: keyList.stringify },
})

/** Links to several activities have no screen yet, and open the home tab. */
const activities = { activities: keyListPath("activities", "activityKeys") }

/** The tabs of all students: the navigator shows a student some of them. */
const tabs = {
  homeStack: {
    initialRouteName: "home",
    screens: {
      home: "home",
      ...activities,
      activityDetail: "activityDetail/:activityKey",
      activityPost: "activityPost/:activityKey/:postKey/:section?",
      departmentDetail: "department/:departmentKey",
      departmentPost: "departmentPost/:departmentKey/:postKey/:section?",
      ticketStack: { screens: { ticketScreen: "ticket/:activityKey" } },
    },
  },
  membershipStack: {
    initialRouteName: "membershipTypes",
    screens: { membershipDetail: "membership/:membershipTypeKey" },
  },
  explorerStack: {
    initialRouteName: "departmentExplorer",
    screens: { departments: keyListPath("departments", "departmentKeys") },
  },
  careerStack: {
    initialRouteName: "careerExplorer",
    screens: {
      careerExplorer: "companies",
      companies: keyListPath("companies", "companyKeys"),
      companyPost: "companyPost/:companyKey/:postKey/:section?",
      companyProfile: "company/:companyKey/:companyQrKey?",
      jobs: keyListPath("jobs", "jobKeys"),
      jobScreen: "job/:jobKey",
    },
  },
  offersStack: {
    initialRouteName: "offersExplorer",
    screens: { offerDetail: "offer/:offerKey", offerSelect: "offers/:ownerKey/:ownerType" },
  },
  notificationStack: { initialRouteName: "notifications" },
} as const

/** What each link path opens while the signed-in routes are up. */
export const authenticatedLinkingConfig: LinkingConfig = {
  initialRouteName: "bottomTabs",
  screens: {
    membershipCheckoutStack: "membershipApplication/:membershipTypeKey",
    membershipInvite: "membershipInvite/:membershipApplicationKey",
    claimTicket: "claimTicket/:emailTicketTransferKey",
    notifications: "notifications",
    notificationDetail: "notification/:notificationKey",
    ticketScanner: "ticketScanner/:activityKey/:sessionId?",
    bottomTabs: { initialRouteName: "homeStack", screens: tabs },
  },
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
