/*
 * Checks that getActiveRoute follows nested states down to the focused screen and collects the
 * navigators' names on the way.
 */
import { getActiveRoute } from "./getActiveRoute"

const home = { name: "home" }
/**
 * Index 1 picks homeStack over calendarStack; homeStack's own state has no index, so its first
 * route counts as focused.
 */
const tabs = {
  name: "bottomTabs",
  state: { index: 1, routes: [{ name: "calendarStack" }, { name: "homeStack", state: { routes: [home] } }] },
}

test.each([
  ["a screen of the root stack", { index: 0, routes: [{ name: "landingPage" }] }, "landingPage", ""],
  ["a screen in a tab", { index: 0, routes: [tabs] }, "home", "/bottomTabs/homeStack"],
  [
    "the first route without a focused index",
    { routes: [tabs, { name: "profile" }] },
    "home",
    "/bottomTabs/homeStack",
  ],
])("finds %s", (_, state, name, screenPath) => {
  expect(getActiveRoute(state)).toMatchObject({ route: { name }, screenPath })
})
