/*
 * Runs the root router on a real `StackRouter`, without rendering a navigator. The tests build a
 * state by rehydrating a list of routes, and most then apply a change of route names or an action
 * to it. They compare the names from bottom to top and the index, which has to point at the last
 * route.
 */
import { StackRouter } from "@react-navigation/native"
import type { RootStackParamList } from "@/utils/navigation/routes"
import { rootRouter } from "./rootRouter"

const SHARED = ["termsAndConditions", "ticketScanner", "devScreen"]
const SIGNED_IN = ["bottomTabs", "profile", ...SHARED]
const SIGNED_OUT = ["landingPage", "signup", ...SHARED]

/**
 * Without `routeAtStake` no route key matches, so no checkout gets replaced.
 */
const setUp = (first: keyof RootStackParamList, routeAtStake?: string) => {
  const original = StackRouter({}) as unknown as Parameters<ReturnType<typeof rootRouter>>[0]
  const isAtStake = (routeKey: string) => routeKey === routeAtStake
  // The overrides are spread last, so they win, while methods they leave out still come from
  // `original`. They call `original` itself and not this merged object, so they can't end up
  // calling themselves.
  return { ...original, ...rootRouter({ getFirstRoute: () => first, isAtStake })(original) }
}
const options = (routeNames: string[]) => ({
  routeNames,
  routeParamList: {},
  routeGetIdList: {},
  routeKeyChanges: [],
})

// Each row gives the routes before, the names that exist afterwards, the first route of the new
// group and the routes expected. Signing out from `bottomTabs` and `profile` keeps neither, so
// `landingPage` stands alone at index 0. With an open scanner, `ticketScanner` is kept and
// `landingPage` goes beneath it, which makes the index 1.
test.each<[string, string[], string[], keyof RootStackParamList, string[]]>([
  ["signing in", ["landingPage"], SIGNED_IN, "bottomTabs", ["bottomTabs"]],
  [
    "signing in with an open scanner",
    ["landingPage", "ticketScanner"],
    SIGNED_IN,
    "bottomTabs",
    ["bottomTabs", "ticketScanner"],
  ],
  ["signing out", ["bottomTabs", "profile"], SIGNED_OUT, "landingPage", ["landingPage"]],
  ["losing the verified address", ["bottomTabs"], SIGNED_OUT, "signup", ["signup"]],
  [
    "signing out with an open scanner",
    ["bottomTabs", "ticketScanner"],
    SIGNED_OUT,
    "landingPage",
    ["landingPage", "ticketScanner"],
  ],
])("%s turns %j", (_, before, routeNames, first, after) => {
  const router = setUp(first)
  const routes = before.map((name) => ({ name }))
  // The old names have to be among the options here, or rehydrating would drop the routes that the
  // test is about to change.
  const state = router.getRehydratedState({ routes } as never, options([...before, ...SHARED]))

  const next = router.getStateForRouteNamesChange(state, options(routeNames))

  expect(next.routes.map(({ name }) => name)).toEqual(after)
  expect(next.index).toBe(after.length - 1)
})

// `ticketScanner` is a shared route and so doesn't count as a way back by itself. The route put
// beneath it moves the index from 0 to 1, and the link's params have to survive that.
test("a link that opens the scanner alone gets the group's first route beneath it", () => {
  const state = setUp("landingPage").getRehydratedState(
    { routes: [{ name: "ticketScanner", params: { activityKey: "a" } }] } as never,
    options(SIGNED_OUT),
  )
  expect(state.routes).toMatchObject([
    { name: "landingPage" },
    { name: "ticketScanner", params: { activityKey: "a" } },
  ])
  expect(state.index).toBe(1)
})

// Modals beneath a checkout are closed only where `DEVICE_PLATFORM` is "ios", so the expected
// routes hold for that platform. The first modal is `reactions` at index 2: the two routes before
// it stay, `reactions` and `webScreen` go, and `userDetail` between them is kept under a new key.
// With the checkout on top that makes four routes and index 3.
test.each([
  ["a link", "NAVIGATE", "membershipCheckoutStack"],
  ["a press", "PUSH", "ticketCheckoutStack"],
])(
  "a checkout that %s opens has no modal beneath it, where a bank's page couldn't be shown",
  (_, type, name) => {
    const router = setUp("bottomTabs")
    const before = ["bottomTabs", "profile", "reactions", "userDetail", "webScreen"]
    const all = options([...before, name])
    const state = router.getRehydratedState(
      { routes: before.map((route) => ({ name: route })) } as never,
      all,
    )

    const next = router.getStateForAction(state, { type, payload: { name } } as { type: string }, all)

    expect(next?.routes.map((route) => route.name)).toEqual(["bottomTabs", "profile", "userDetail", name])
    expect(next?.index).toBe(3)
    // Compares whole routes and not just names: pages beneath the first modal must keep their
    // keys, or they would mount again.
    expect(next?.routes.slice(0, 2)).toEqual(state.routes.slice(0, 2))
    // What has been shown as a modal can't become a page.
    expect(next?.routes[2]?.key).not.toBe(state.routes[3]?.key)
  },
)

// With the cart at stake, `notifications` takes the checkout's place at index 1. `webScreen` is a
// modal, so it goes on top at index 2 and the checkout stays open.
test.each([
  ["a page", "notifications", "cart", ["bottomTabs", "notifications"]],
  ["a modal", "webScreen", "cart", ["bottomTabs", "ticketCheckoutStack", "webScreen"]],
  [
    "a page, with nothing at stake",
    "notifications",
    "",
    ["bottomTabs", "ticketCheckoutStack", "notifications"],
  ],
])("%s above an open checkout", (_, name, routeAtStake, expected) => {
  const router = setUp("bottomTabs", routeAtStake)
  const all = options(["bottomTabs", "ticketCheckoutStack", "notifications", "webScreen"])
  // The checkout gets a fixed key because `isAtStake` is asked by route key, not by name. A
  // generated one could not be matched with the row's value.
  const routes = [{ name: "bottomTabs" }, { name: "ticketCheckoutStack", key: "cart" }]
  const state = router.getRehydratedState({ routes } as never, all)

  const next = router.getStateForAction(
    state,
    { type: "NAVIGATE", payload: { name } } as { type: string },
    all,
  )

  expect(next?.routes.map((route) => route.name)).toEqual(expected)
  expect(next?.index).toBe(expected.length - 1)
})
