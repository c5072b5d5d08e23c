/** @jest-environment node */
import { logger } from "@/utils/logger/LoggerIndex"

import { setUpBackendStores } from "../helpers/setUpBackendStores"
import { isSearchResultFooterItem } from "./searchResultTypeFactory"

jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

/**
 * Picks the request that a test delays or fails, by adding `delayMs` or `status`.
 */
const SEARCH = { method: "POST", path: "/student-app/v5/search" }

const backend = setUpBackendStores()
const open = async () => (await backend.signIn("ada@kivo.test")).searchResultStore

test("a section shows its first five hits until all are asked for, and emptying the text starts over", async () => {
  const record = jest.spyOn(logger, "record").mockResolvedValue()
  const store = await open()
  await store.searchApp("a")
  const { companies } = store
  expect(companies.hitCount).toBeGreaterThan(6)
  // The header, five hits and the footer. The check for more than six hits makes sure that there
  // is a footer.
  expect(companies.searchResult).toHaveLength(1 + 5 + 1)

  const footer = companies.searchResult.find(isSearchResultFooterItem)
  footer?.viewAll("hm_tb_app_srch")
  expect(companies.searchResult).toHaveLength(1 + companies.hitCount)
  // Only hits that were not on show yet are recorded: with 8 companies that makes 3.
  expect(record).toHaveBeenCalledTimes(companies.hitCount - 5)

  await store.searchApp("")
  expect(store).toMatchObject({ hasHits: false, isSearching: false, searchAppStatus: "idle" })
  expect(companies.displayCount).toBe(5)
})

test("a found offer brings its owner, and every kind has its header", async () => {
  const store = await open()
  await store.searchApp("night train")
  expect(store.offers.hitList.map(({ key }) => key)).toEqual(["talvenor-night-train"])
  expect(store.companies.hitList.map(({ name }) => name)).toEqual(["Talvenor"])
  // Row 0 is the fake header, 1 the empty activities, 2 the companies with Talvenor in row 3, then
  // departments, membership types and offers at 4, 5 and 6. Sections without hits keep their
  // header.
  expect(store.sectionIndicies).toEqual([0, 1, 2, 4, 5, 6])
})

test("a company without a profile, which has no card, isn't counted", async () => {
  const store = await open()
  await store.searchApp("refill")
  expect([store.offers.hitCount, store.companies.hitCount]).toEqual([1, 0])
})

test("a late reply to an older text changes nothing", async () => {
  const store = await open()
  // Holds back the reply to the first search, so that the second one overtakes it.
  await backend.control.replyWith({ ...SEARCH, delayMs: 500 })
  const older = store.searchApp("study hall")
  await store.searchApp("choir")
  const found = store.activities.hitList.map(({ title }) => title)
  expect(found.join()).toMatch(/choir/i)

  // Waits until the older reply has been handled. Its number is 1 while the count is at 2, so
  // neither hits nor status may change.
  await older
  expect(store.activities.hitList.map(({ title }) => title)).toEqual(found)
  expect(store.searchAppStatus).toBe("done")
})

test("a failed search shows no result, and the next one waits for its own", async () => {
  jest.spyOn(logger, "apiError").mockReturnValue()
  const store = await open()
  await store.searchApp("choir")
  await backend.control.replyWith({ ...SEARCH, status: 400 })
  await store.searchApp("radio")
  expect(store).toMatchObject({ searchAppStatus: "error", isSearching: false })

  // After an error, typing alone moves the status to pending, so the error is gone before the next
  // request starts.
  store.setSearchString("radio s")
  expect(store.searchAppStatus).toBe("pending")
  await store.searchApp("radio")
  expect(store.isSearching).toBe(true)
})
