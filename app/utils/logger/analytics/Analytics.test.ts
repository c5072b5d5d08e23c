import { analyticsService } from "@/platform/analytics/analyticsService"
import { crashReporter } from "@/platform/crashReporter/crashReporter"

import { Analytics } from "./Analytics"

/**
 * The prefix "mock" is needed: Jest hoists `jest.mock` above the other code and lets its factory
 * refer to outside variables only under such names.
 */
const mockCalls: unknown[][] = []

jest.mock("@/platform/analytics/analyticsService", () => {
  // An async function runs at once up to its first await, and this one has none. The list
  // therefore shows the order in which calls were started.
  const record =
    (name: string) =>
    async (...parameters: unknown[]) =>
      void mockCalls.push([name, ...parameters])
  const names = ["logEvent", "logAppOpen", "logScreenView", "logLogin", "logSignUp", "logShare"]
  return {
    analyticsService: Object.fromEntries(
      [...names, "setUserId", "setUserProperties"].map((name) => [name, record(name)]),
    ),
  }
})

const analytics = new Analytics()

/**
 * The sum counts numbers of entries: 2 × 5000 + 0 × 7000 = 10000.
 */
const cart = {
  currency: null as string | null,
  meta: { hostKey: "party" },
  entryCategories: new Map([
    ["a", { name: "Member", netPrice: 5000, numberOfEntries: 2 }],
    ["b", { name: "Guest", netPrice: 7000, numberOfEntries: 0 }],
  ]),
  calculatedSum: 10000,
}
/**
 * A category with no entries is still listed, with quantity 0.
 */
const items = [
  { item_id: "party", item_variant: "Member", price: 5000, quantity: 2 },
  { item_id: "party", item_variant: "Guest", price: 7000, quantity: 0 },
]
const shareOf = (type: string, method: string) => [
  ["logShare", { content_type: type, item_id: "key", method }],
]
/**
 * What a reset tells the service, in this order. The last test needs the second entry alone.
 */
const noUser = [
  ["setUserId", null],
  ["setUserProperties", { org_node_key: null, semester: null }],
]

beforeEach(() => {
  // Emptied in place, because the recording functions hold on to this very array.
  mockCalls.length = 0
})

// Each row has a name, the call, and all that the service must have heard by the time the call
// resolves. An empty list means that nothing was sent.
test.each<[string, () => Promise<void>, unknown[][]]>([
  [
    "screen",
    () => analytics.logScreen({ screen_name: "jobs", screen_path: "/tabs" }),
    [["logScreenView", { screen_class: "jobs", screen_name: "jobs", screen_path: "/tabs" }]],
  ],
  [
    "sign-in",
    () => analytics.logSignIn("ada"),
    [
      ["logLogin", { method: "email" }],
      ["setUserId", "ada"],
    ],
  ],
  ["sign-out", () => analytics.logSignOut(), [["logEvent", "sign_out", undefined], ...noUser]],
  [
    "checkout without a currency",
    () => analytics.logBeginCheckout("c1", cart),
    [["logEvent", "begin_checkout", { items, value: 10000, transaction_id: "c1" }]],
  ],
  [
    "purchase",
    () => analytics.logPurchase("c1", { ...cart, currency: "SEK" }),
    [["logEvent", "complete_checkout", { currency: "SEK", items, value: 10000, transaction_id: "c1" }]],
  ],
  ["purchase without a cart", () => analytics.logPurchase("c1", undefined), []],
  ["share", () => analytics.logShareActivtiy("key"), shareOf("activity", "shared_activity_url")],
  ["share by a known way", () => analytics.logShareJob("key", "mail"), shareOf("job", "mail")],
  ["share by an unnamed way", () => analytics.logShareJob("key", ""), shareOf("job", "shared_job_url")],
  [
    "details of the user",
    () => analytics.setUserDetails({ semester: 3 }),
    [["setUserProperties", { org_node_key: null, semester: "3" }]],
  ],
])("%s", async (_, log, calls) => {
  await log()
  expect(mockCalls).toEqual(calls)
})

test("reports a failure, and goes on", async () => {
  const reportError = jest.spyOn(crashReporter, "reportError").mockReturnValue()
  const failure = new Error("No connection")
  // Replaces the recording function for one call, so the failing `setUserId` leaves no entry in
  // the list.
  jest.spyOn(analyticsService, "setUserId").mockRejectedValueOnce(failure)

  // The caller sees an ordinary end, although half of the reset failed.
  await expect(analytics.reset()).resolves.toBeUndefined()

  expect(reportError.mock.calls).toEqual([[failure]])
  expect(mockCalls).toEqual([noUser[1]]) // the next user must not get the last one's properties
})
