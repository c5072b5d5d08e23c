/*
 * Gives each route that can't be opened without parameters one set of made-up ones. The type
 * computed first picks those routes from the param list, and the table must then have an entry for
 * each, so a new route with required params fails the type check until it gets a sample. Keys used
 * by several routes are constants, so that related pages point at the same sample record.
 */
import { APP_SURVEY_KEY } from "@/models/survey/surveyKeys"
import type { AnyParamList, RouteName } from "@/utils/navigation/routes"

/**
 * Maps a route to never if its params may be undefined, and to its own name otherwise. Indexing
 * with RouteName then joins the values into a union, in which never disappears. A route typed
 * undefined drops out this way, while activityDetail, which needs an activityKey, stays.
 */
type NeedsParams = { [Name in RouteName]: undefined extends AnyParamList[Name] ? never : Name }[RouteName]

/**
 * Also goes into the nested params of ticketStack, so opening the stack leads to the same activity
 * as opening ticketScreen directly.
 */
const activityKey = "activity-sample"
/**
 * Serves as ownerKey of offerSelect too, where ownerType has to stay "company" to match it.
 */
const companyKey = "company-sample"
/**
 * Passed alone to most department routes, but inside a list to departments.
 */
const departmentKey = "fyrisvalla-karen"
const membershipTypeKey = "membership-type-sample"
const offerKey = "offer-sample"
/**
 * The same post stands under an activity, a department and a company, and is the target of
 * reactions, whose targetType is "post" for that reason.
 */
const postKey = "name-the-car"
const recordContext = "placeholder"
/**
 * Both galleries show this single image, so 0 is the one activeIndex that fits the full-screen
 * one.
 */
const image = { md: "/pictures/sample?size=256", xl: "/pictures/sample?size=1024" }

/** With these every route can be opened by hand. A route without parameters needs no entry. */
export const sampleParams: { [Name in NeedsParams]: AnyParamList[Name] } = {
  userDetail: { userKey: "person-4" },
  activityDetail: { activityKey },
  activityPost: { postKey, activityKey },
  activityPosts: { activityKey },
  departmentActivities: { departmentKey },
  departmentDetail: { departmentKey },
  departments: { departmentKeys: [departmentKey] },
  departmentFollowers: { departmentKey, departmentName: "Sample department" },
  departmentPost: { postKey, departmentKey },
  departmentPosts: { departmentKey },
  faq: { activityKey },
  zyrNode: { zyrNodeKey: "fyrisvalla-studentkar", isFullScreen: true },
  ticketStack: { screen: "ticketScreen", params: { activityKey } },
  ticketScreen: { activityKey },
  qrModal: { ticketKey: "ticket-sample", ticketNumber: 1, ticketCount: 2 },
  addMembership: { membershipTypeKey },
  membershipApplicationRejected: {
    membershipTypeKey,
    membershipName: "Sample membership",
    rejectReason: "A sample reason",
    membershipLogoUrl: null,
  },
  membershipDetail: { membershipTypeKey },
  memberships: { membershipTypeKeys: [membershipTypeKey] },
  companies: { companyKeys: [companyKey] },
  companyLocations: { companyKey },
  companyPost: { postKey, companyKey },
  companyProfile: { companyKey },
  jobScreen: { jobKey: "job-sample" },
  jobs: { companyKey },
  perks: { companyKey },
  companyOffers: { companyKey, companyName: "Sample company", recordContext },
  departmentOffers: { departmentKey, departmentName: "Sample department", recordContext },
  offerDetail: { offerKey },
  offerLocations: { offerKey },
  offerSelect: { ownerKey: companyKey, ownerType: "company" },
  mapScreen: {
    headerText: "Sample place",
    locations: [{ coordinates: { latitude: 59.3293, longitude: 18.0686 }, label: "Sample place" }],
  },
  notificationDetail: { notificationKey: "notification-sample" },
  claimTicket: { emailTicketTransferKey: "email-ticket-transfer-sample" },
  membershipCheckoutStack: { membershipTypeKey },
  membershipInvite: { membershipApplicationKey: "membership-application-sample" },
  ticketCheckoutStack: { activityKey },
  careerFilter: { context: "company" },
  consumeOfferFeedback: { offerKey },
  createPost: { target: { key: activityKey, type: "activity", name: "Sample activity", image: null } },
  createComment: { postKey },
  editPost: { postKey },
  editComment: { commentKey: "comment-sample", postKey },
  funFact: { companyKey, funFact: "A sample fact", layout: null },
  reactions: { targetType: "post", targetKey: postKey, reaction: "all" },
  offerCode: { offerKey },
  surveyComment: { userSurveyKey: APP_SURVEY_KEY },
  webScreen: { path: "about:blank", headerText: "Sample page" },
  imageGallery: { images: [image] },
  imageGalleryFullscreen: { images: [image], activeIndex: 0 },
  ticketScanner: { activityKey },
}
