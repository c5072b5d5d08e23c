/*
 * Turns the target of a notification into a route name with its parameters. The functions only
 * build plain objects: they neither navigate nor read any state, so the caller decides when and
 * from where to open the route. Apart from `bottomTabs` and `membershipCheckoutStack`, the names
 * come from CommonParamList, which the tab stacks and the signed-in root group share.
 */
import { buildContext } from "../records/buildContext"
import type { NotificationPathBuilder } from "./NotificationPathBuilder"

/** Leads to screens on top of the list of notifications, in whichever stack that is. */
export const notificationStackPathBuilder: NotificationPathBuilder = {
  activity: (activityKey) => ({ name: "activityDetail", params: { activityKey } }),
  activityPost: (postKey, activityKey, section) => ({
    name: "activityPost",
    params: { postKey, activityKey, section },
  }),
  // No screen shows a choice of activities.
  activities: () => ({
    name: "bottomTabs",
    params: { screen: "calendarStack", params: { screen: "calendar" } },
  }),
  company: (companyKey) => ({ name: "companyProfile", params: { companyKey } }),
  companyPost: (postKey, companyKey, section) => ({
    name: "companyPost",
    params: { postKey, companyKey, section },
  }),
  companies: (companyKeys) => ({ name: "companies", params: { companyKeys } }),
  department: (departmentKey) => ({ name: "departmentDetail", params: { departmentKey } }),
  departmentPost: (postKey, departmentKey, section) => ({
    name: "departmentPost",
    params: { postKey, departmentKey, section },
  }),
  departments: (departmentKeys) => ({ name: "departments", params: { departmentKeys } }),
  job: (jobKey) => ({ name: "jobScreen", params: { jobKey } }),
  // The context becomes "jobs_noti" and travels as a route parameter beside the keys.
  jobs: (jobKeys) => ({ name: "jobs", params: { jobKeys, recordContext: buildContext("jobs", "noti") } }),
  membership: (membershipTypeKey) => ({ name: "membershipDetail", params: { membershipTypeKey } }),
  membershipApplication: (membershipTypeKey) => ({
    name: "membershipCheckoutStack",
    params: { membershipTypeKey },
  }),
  membershipApplicationRejected: (params) => ({ name: "membershipApplicationRejected", params }),
  memberships: (membershipTypeKeys) => ({ name: "memberships", params: { membershipTypeKeys } }),
  // `ticketScreen` lies inside `ticketStack` here, so the outer parameters name the inner screen
  // and the inner ones carry the key.
  ticket: (activityKey) => ({
    name: "ticketStack",
    params: { screen: "ticketScreen", params: { activityKey } },
  }),
}
