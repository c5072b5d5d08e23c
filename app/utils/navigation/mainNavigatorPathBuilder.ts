/*
 * Builds the nested parameters with which `navigate` reaches a screen inside a tab's stack. The
 * student's career setting is read once, when the builder is made, so a change of it needs a new
 * builder. `inTab` checks a screen against its parameters, but its cast hides the nesting around
 * them from the compiler. Its `initial: false` matters for a tab not opened yet: without it the
 * target would become the bottom of the stack, with nothing to go back to.
 */
import { getOpenableTab } from "./hasTab"
import type { NavigationTarget, NotificationPathBuilder } from "./NotificationPathBuilder"
import type { BottomTabParamList, CommonParamList } from "./routes"

/** Opens a screen in a tab, with the tab's own first screen beneath it. */
const inTab = <Name extends keyof CommonParamList>(
  tab: keyof BottomTabParamList,
  screen: Name,
  params: CommonParamList[Name],
) =>
  ({
    name: "bottomTabs",
    params: { screen: tab, params: { screen, initial: false, params } },
  }) as NavigationTarget

/** Leads to screens from anywhere in the signed-in app, through the tabs that the student has. */
export const mainNavigatorPathBuilder = (hasCareerEnabled: boolean): NotificationPathBuilder => {
  // Without career this is "homeStack", so a company then opens above `home` rather than above
  // `careerExplorer`.
  const career = getOpenableTab("careerStack", hasCareerEnabled)
  const explorer = getOpenableTab("explorerStack", hasCareerEnabled)
  return {
    // Every student has the home tab, so it needs no check. The same goes for the calendar and
    // membership tabs below.
    activity: (activityKey) => inTab("homeStack", "activityDetail", { activityKey }),
    activityPost: (postKey, activityKey, section) =>
      inTab("homeStack", "activityPost", { postKey, activityKey, section }),
    // No screen shows a choice of activities.
    activities: () => ({
      name: "bottomTabs",
      params: { screen: "calendarStack", params: { screen: "calendar" } },
    }),
    company: (companyKey) => inTab(career, "companyProfile", { companyKey }),
    companyPost: (postKey, companyKey, section) =>
      inTab(career, "companyPost", { postKey, companyKey, section }),
    companies: (companyKeys) => inTab(career, "companies", { companyKeys }),
    department: (departmentKey) => inTab(explorer, "departmentDetail", { departmentKey }),
    // Unlike the department itself, its post opens in the home tab for all students, in line with
    // its link path.
    departmentPost: (postKey, departmentKey, section) =>
      inTab("homeStack", "departmentPost", { postKey, departmentKey, section }),
    departments: (departmentKeys) => inTab(explorer, "departments", { departmentKeys }),
    job: (jobKey) => inTab(career, "jobScreen", { jobKey }),
    // `recordContext` travels with the keys here. A link to the same screen carries only the keys.
    jobs: (jobKeys, recordContext) => inTab(career, "jobs", { jobKeys, recordContext }),
    membership: (membershipTypeKey) => inTab("membershipStack", "membershipDetail", { membershipTypeKey }),
    // This stack stands beside the tabs at the root, so its target isn't wrapped in a tab.
    membershipApplication: (membershipTypeKey) => ({
      name: "membershipCheckoutStack",
      params: { membershipTypeKey },
    }),
    membershipApplicationRejected: (params) =>
      inTab("membershipStack", "membershipApplicationRejected", params),
    memberships: (membershipTypeKeys) => inTab("membershipStack", "memberships", { membershipTypeKeys }),
    // The ticket lies one level deeper: the home stack holds `ticketStack`, which in turn holds
    // `ticketScreen`. The parameters therefore name a screen of their own, and `home` stays
    // beneath the whole ticket stack.
    ticket: (activityKey) =>
      inTab("homeStack", "ticketStack", { screen: "ticketScreen", params: { activityKey } }),
  }
}
