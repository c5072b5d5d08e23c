import { authenticatedLinkingConfig } from "@/utils/navigation/linkingConfig"
import { getAddress } from "./getAddress"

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
