/*
 * Checks the addresses that getAddress gives to nested navigation states, using the real linking
 * configuration for signed-in users. Some cases compare the exact path; others parse the path back
 * and expect the same screen in focus.
 */
import { findFocusedRoute, getStateFromPath, type InitialState } from "@react-navigation/native"
import { authenticatedLinkingConfig } from "@/utils/navigation/linkingConfig"
import { getAddress } from "./getAddress"

/**
 * The states carry no index, in which case the last route counts as the focused one.
 */
const inTab = (tab: string, name: string, params?: object) => ({
  routes: [{ name: "bottomTabs", state: { routes: [{ name: tab, state: { routes: [{ name, params }] } }] } }],
})

it.each([
  ["in its link's tab", "homeStack", "activityDetail", { activityKey: "quiz" }, "/activityDetail/quiz"],
  ["in another tab", "calendarStack", "activityDetail", { activityKey: "quiz" }, "/activityDetail/quiz"],
  ["that no link opens", "homeStack", "editPost", { postKey: "secret" }, "/editPost"],
])("gives a screen %s an address", (_, tab, name, params, address) => {
  expect(getAddress(inTab(tab, name, params), authenticatedLinkingConfig)).toBe(address)
})

/**
 * Builds from the inside out: focused("a", "b") is a route "a" whose state holds a route "b".
 */
const focused = (...names: string[]) =>
  names.reduceRight<InitialState | undefined>((state, name) => ({ routes: [{ name, state }] }), undefined)!

it.each([
  [["bottomTabs", "offersStack", "offersExplorer"]],
  [["bottomTabs", "careerStack", "careerExplorer", "jobsTab"]],
  [["profile"]],
  [["settingsStack", "settingsMenu"]],
])("gives %j an address that a reload can read", (names) => {
  const address = getAddress(focused(...names), authenticatedLinkingConfig)
  expect(findFocusedRoute(getStateFromPath(address, authenticatedLinkingConfig)!)?.name).toBe(names.at(-1))
})

// The ticket sits one stack deeper than the tab's own screens. Its activityKey must still reach
// the address.
it("gives a ticket that was opened from the calendar its link", () => {
  const ticket = { routes: [{ name: "ticketScreen", params: { activityKey: "quiz" } }] }
  const state = {
    routes: [
      {
        name: "bottomTabs",
        state: {
          routes: [{ name: "calendarStack", state: { routes: [{ name: "ticketStack", state: ticket }] } }],
        },
      },
    ],
  }
  expect(getAddress(state, authenticatedLinkingConfig)).toBe("/ticket/quiz")
})
