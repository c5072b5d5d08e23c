/*
 * Checks the way from link parameters to a path and back, the links made for objects, the test for
 * the app's own addresses, and the paths of push messages. Most expectations are relative paths,
 * the form that the linking configuration matches. Roots come from the environment, so the tests
 * hold for whichever one is set.
 */
import { attributionLinks } from "@/platform/links/attributionLinks"
import { buildPath } from "./buildPath"
import { createLink } from "./createLink"
import { getPushPath } from "./getPushPath"
import { isDynamicLink } from "./isDynamicLink"
import type { LinkingParams } from "./LinkingParams"
import { parseLink } from "./parseLink"

const ROOT = __ENV__.DYNAMIC_LINKS_ROOT_URL

// "activityContainer" is renamed only when the path is built; reading the link gives it back
// unchanged. An empty key adds no segment to the path but survives in the query. The "#top" has to
// be cut off before the query is read, or it would end up in the last parameter's value.
test.each<[string, LinkingParams]>([
  ["activityDetail/a", { page: "activityContainer", key: "a" }],
  ["company/c/q", { page: "company", key: "c", companyQrKey: "q" }],
  ["offers/o/company", { page: "offers", key: "o", ownerType: "company" }],
  ["ticketScanner/a/s", { page: "ticketScanner", key: "a", sessionId: "s" }],
  ["home", { page: "home", key: "" }],
])("link parameters lead to %s", (path, params) => {
  expect(buildPath(params, true)).toBe(path)
  expect(buildPath(params)).toBe(`${ROOT}/${path}`)
  expect(parseLink(`${ROOT}?${new URLSearchParams(params)}#top`)).toEqual(params)
})

// Each value is encoded separately, so its slashes and question mark stay inside one segment.
test("what a link's parameters hold can't change its path", () => {
  expect(buildPath({ page: "company", key: "../job/j?a=b" }, true)).toBe("company/..%2Fjob%2Fj%3Fa%3Db")
})

test("an object's link names its owner where its page needs it", async () => {
  // The spy lets the calls through, so the links returned are still the service's own answers.
  const create = jest.spyOn(attributionLinks, "create")
  expect(await createLink({ page: "offer", key: "o" })).toBe(`${__ENV__.BRANCH_ROOT_URL}/offer/o`)
  expect(await createLink({ page: "activityPost", key: "p", ownerKey: "a" })).toBe(
    `${__ENV__.BRANCH_ROOT_URL}/activityPost/a/p`,
  )
  // The identifier is made of page and key. The owner appears only in the address.
  expect(create.mock.calls.map(([{ identifier }]) => identifier)).toEqual(["v1_offer_o", "v1_activityPost_p"])
})

test("an address without a page is no link of ours", () => {
  expect(parseLink(`${ROOT}?key=a`)).toBeUndefined()
  expect(parseLink("nonsense")).toBeUndefined()
})

// The second address begins with the root and the third contains it, so comparing text would
// accept both. Only an equal origin counts. "nonsense" must be ruled out before `new URL`, which
// throws on it.
test("only addresses on our own hosts count as ours", () => {
  expect(isDynamicLink(`${ROOT}/abc`)).toBe(true)
  expect(isDynamicLink(`${ROOT}.evil.example/abc`)).toBe(false)
  expect(isDynamicLink(`https://evil.example/?next=${ROOT}`)).toBe(false)
  expect(isDynamicLink("nonsense")).toBe(false)
})

test.each([
  ["tickets_available", "activityDetail/a"],
  ["jobs_published", 'jobs/["j"]'],
  ["department_post_comment_created", "departmentPost/d/p/latestComment"],
  ["memberships_available", "memberships"],
  ["company_post_comment_created", "companyPost/c/p"],
])("a tapped push message of %s opens %s", (eventType, path) => {
  jest.spyOn(console, "error").mockImplementation()
  // One set of fields serves all rows, since a pattern takes only those it names. The last event
  // has no pattern and therefore follows `fallbackPath`.
  const keys = { activityKey: "a", departmentKey: "d", postKey: "p", jobKeys: '["j"]' }
  const data = { eventType, notificationKey: "n", fallbackPath: "companyPost/c/p", ...keys }

  expect(getPushPath(data)).toBe(path)
})

test("an unknown push message without a known path opens its notification", () => {
  jest.spyOn(console, "error").mockImplementation()
  // Every plain object inherits something named "constructor", so this event type also proves that
  // the lookup sees the table's own entries alone.
  const data = { eventType: "constructor", notificationKey: "n", fallbackPath: "nowhere" }
  expect(getPushPath(data)).toBe("notification/n")
})
