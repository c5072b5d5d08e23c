/*
 * Checks how deep the stack is after a link is followed, with pageRouter laid over a real
 * StackRouter. Each case gives the open routes from bottom to top, the route asked for and the
 * expected depth. A greater depth means a page was added, the same depth that the open page was
 * used again, a smaller one that the stack went back.
 */
import { CommonActions, StackRouter } from "@react-navigation/native"
import { pageRouter } from "./pageRouter"

type Route = { name: string; params?: object; state?: object }

const original = StackRouter({}) as unknown as Parameters<typeof pageRouter>[0]
/**
 * Only getStateForAction is replaced; the rest, such as getRehydratedState, remains the stack
 * router's own.
 */
const router = { ...original, ...pageRouter(original) }
/**
 * Needs each name that stands at the stack's own level in the cases: the router drops routes it
 * doesn't know and refuses to navigate to them.
 */
const routeNames = [
  "home",
  "bottomTabs",
  "activityDetail",
  "activityPost",
  "companyProfile",
  "jobs",
  "ticketStack",
]
const options = { routeNames, routeParamList: {}, routeGetIdList: {} }

const home = { name: "home" }
const event = (activityKey: string) => ({ name: "activityDetail", params: { activityKey } })
const ticket = (activityKey: string) => ({
  name: "ticketStack",
  params: { screen: "ticketScreen", params: { activityKey } },
})
/**
 * The event's key lies two levels down here, and getKeys looks only one level down. It finds none,
 * so the plain router updates the open tabs in place and the depth stays 1.
 */
const inTab = (route: Route) => ({
  name: "bottomTabs",
  params: { screen: "homeStack", params: { screen: route.name, params: route.params } },
})

test.each<[string, Route[], Route, number]>([
  ["another event", [home, event("a")], event("b"), 3],
  ["the event in view", [home, event("a")], event("a"), 2],
  ["an event beneath others", [home, event("a"), event("b")], event("a"), 4],
  [
    "another post of the same event",
    [home, { name: "activityPost", params: { activityKey: "a", postKey: "b" } }],
    { name: "activityPost", params: { activityKey: "a", postKey: "c" } },
    3,
  ],
  ["another event's tickets", [home, ticket("a")], ticket("b"), 3],
  [
    "the tickets that the browser's address has opened",
    [
      home,
      { name: "ticketStack", state: { routes: [{ name: "ticketScreen", params: { activityKey: "a" } }] } },
    ],
    ticket("a"),
    2,
  ],
  ["what the tabs hold", [inTab(event("a"))], inTab(event("b")), 1],
  ["a page about nothing in particular", [home, event("a")], home, 1],
  [
    "the company in view, with a scanned code",
    [home, { name: "companyProfile", params: { companyKey: "a" } }],
    { name: "companyProfile", params: { companyKey: "a", companyQrKey: "fair" } },
    2,
  ],
  [
    "a post by the link that lacks its event",
    [home, { name: "activityPost", params: { activityKey: "a", postKey: "b" } }],
    { name: "activityPost", params: { postKey: "b" } },
    2,
  ],
  [
    "a company's jobs over a choice of jobs",
    [home, { name: "jobs", params: { jobKeys: ["a", "b"] } }],
    { name: "jobs", params: { companyKey: "a" } },
    3,
  ],
])("a link to %s", (_, routes, { name, params }, depth) => {
  // Fills in the keys and the index that the short routes lack; the last route becomes the one in
  // view.
  const state = router.getRehydratedState({ routes } as never, options)
  // With pop, asking for home goes back to the open one and gives depth 1, where a plain navigate
  // would add a second home.
  const action = CommonActions.navigate(name, params, { pop: true })
  const next = router.getStateForAction(state, action, options)

  expect(next?.routes).toHaveLength(depth)
  expect(next?.routes.at(-1)).toMatchObject(params ? { name, params } : { name })
  // What lies beneath the top page must be untouched: for depth 3 over two routes, both old ones
  // are compared.
  expect(next?.routes.slice(0, -1)).toEqual(state.routes.slice(0, depth - 1))
})
