import { findFocusedRoute, getStateFromPath, type InitialState } from "@react-navigation/native"
import { authenticatedLinkingConfig, unauthenticatedLinkingConfig } from "./linkingConfig"

/** The names of the routes down to the focused one, with those beneath it in each stack. */
const outline = (state: InitialState | undefined): string =>
  state?.routes.map(({ name, state: inner }) => name + (inner ? `(${outline(inner)})` : "")).join(" ") ??
  "nothing"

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
  ['activities/["a","b"]', "bottomTabs(homeStack(home activities))", { activityKeys: ["a", "b"] }],
  ["jobs/not json", "bottomTabs(homeStack careerStack(careerExplorer jobs))", { jobKeys: [] }],
  ['jobs/{"a":1}', "bottomTabs(homeStack careerStack(careerExplorer jobs))", { jobKeys: [] }],
  ['jobs/["a",1,null]', "bottomTabs(homeStack careerStack(careerExplorer jobs))", { jobKeys: ["a"] }],
  ["jobs/%E0%A4%A", "nothing"],
  ["memberships", "nothing"],
  ["", "nothing"],
] as [string, string, object?][])("signed in, %s opens %s", (path, routes, params = {}) => {
  const state = getStateFromPath(path, authenticatedLinkingConfig)

  expect(outline(state)).toBe(routes)
  expect({ ...(state && findFocusedRoute(state)?.params) }).toEqual(params)
})

test.each([
  ["ticketScanner/a/s", "landingPage ticketScanner"],
  ["verifyAccount", "landingPage verifyAccount"],
  ["activityDetail/a", "nothing"],
])("signed out, %s opens %s", (path, routes) => {
  expect(outline(getStateFromPath(path, unauthenticatedLinkingConfig))).toBe(routes)
})
