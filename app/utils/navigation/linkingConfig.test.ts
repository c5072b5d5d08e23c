/*
 * Gives link paths to React Navigation's own parser and compares the routes it would open. The
 * signed-in configuration with all tabs, the one for a single student and the signed-out one each
 * have a table of paths. An outline shows nested routes in brackets and lists a stack from bottom
 * to top, so it also proves which screen the back button reaches.
 */
import { findFocusedRoute, getStateFromPath, type InitialState } from "@react-navigation/native"
import {
  authenticatedLinkingConfig,
  getAuthenticatedLinkingConfig,
  unauthenticatedLinkingConfig,
} from "./linkingConfig"

/** The names of the routes down to the focused one, with those beneath it in each stack. */
const outline = (state: InitialState | undefined): string =>
  state?.routes.map(({ name, state: inner }) => name + (inner ? `(${outline(inner)})` : "")).join(" ") ??
  "nothing"

// Each row holds a path, its outline and the focused route's parameters, if it has some. The
// calendar keeps `activityKeys` as raw text because its path has no parser, while `departmentKeys`
// becomes an array. A list such as `["a",1]` fails the pattern of the path, so no route matches
// and `JSON.parse` never sees it.
test.each([
  ["home", "bottomTabs(homeStack(home))"],
  ["/ticket/a", "bottomTabs(homeStack(home ticketStack(ticketScreen)))", { activityKey: "a" }],
  ["companies", "bottomTabs(homeStack careerStack(careerExplorer))"],
  ["company/c", "bottomTabs(homeStack careerStack(careerExplorer companyProfile))", { companyKey: "c" }],
  [
    "company/c/q",
    "bottomTabs(homeStack careerStack(careerExplorer companyProfile))",
    { companyKey: "c", companyQrKey: "q" },
  ],
  ["notification/n", "bottomTabs notificationDetail", { notificationKey: "n" }],
  ["ticketScanner/a/s", "bottomTabs ticketScanner", { activityKey: "a", sessionId: "s" }],
  ['activities/["a","b"]', "bottomTabs(homeStack calendarStack(calendar))", { activityKeys: '["a","b"]' }],
  ["memberships", "bottomTabs(homeStack membershipStack(membershipTypes))"],
  [
    'departments/["a", "b"]',
    "bottomTabs(homeStack explorerStack(campusExplorer departments))",
    { departmentKeys: ["a", "b"] },
  ],
  ["jobs/%5B%22a%22%5D", "bottomTabs(homeStack careerStack(careerExplorer jobs))", { jobKeys: ["a"] }],
  [
    "activityPost/a/p/latestComment",
    "bottomTabs(homeStack(home activityPost))",
    { activityKey: "a", postKey: "p", section: "latestComment" },
  ],
  ["companyPost/p", "bottomTabs(homeStack careerStack(careerExplorer companyPost))", { postKey: "p" }],
  ["jobs/not json", "nothing"],
  ['jobs/{"a":1}', "nothing"],
  ['jobs/["a",1]', "nothing"],
  ["jobs/%5B%22a%5D", "nothing"],
  ["jobs/%E0%A4%A", "nothing"],
  ["", "nothing"],
] as [string, string, object?][])("signed in, %s opens %s", (path, routes, params = {}) => {
  const state = getStateFromPath(path, authenticatedLinkingConfig)

  expect(outline(state)).toBe(routes)
  // Spreading turns a missing state or missing parameters into an empty object, which is what rows
  // without parameters expect.
  expect({ ...(state && findFocusedRoute(state)?.params) }).toEqual(params)
})

// The screens of a tab that the student lacks move to the home stack, so "job/j" without career
// has `home` beneath it instead of `careerExplorer`. The lacking tab's own first screen doesn't
// move, which is why "companies" then opens nothing. The offer row depends on `OFFERS_APP_1` being
// off.
test.each([
  ["job/j", true, "bottomTabs(homeStack careerStack(careerExplorer jobScreen))"],
  ["job/j", false, "bottomTabs(homeStack(home jobScreen))"],
  ['departments/["a"]', true, "bottomTabs(homeStack(home departments))"],
  ['departments/["a"]', false, "bottomTabs(homeStack explorerStack(campusExplorer departments))"],
  ["offer/o", true, "bottomTabs(homeStack(home offerDetail))"],
  ["companies", false, "nothing"],
])("%s opens in a tab that the student has (career: %p)", (path, hasCareerEnabled, routes) => {
  expect(outline(getStateFromPath(path, getAuthenticatedLinkingConfig(hasCareerEnabled)))).toBe(routes)
})

// The ticket scanner has the same path signed in and signed out, but here the landing page lies
// beneath it. Activities have no signed-out path.
test.each([
  ["ticketScanner/a/s", "landingPage ticketScanner"],
  ["verifyAccount", "landingPage verifyAccount"],
  ["activityDetail/a", "nothing"],
])("signed out, %s opens %s", (path, routes) => {
  expect(outline(getStateFromPath(path, unauthenticatedLinkingConfig))).toBe(routes)
})
