/** @jest-environment node */
import { reaction, when } from "mobx"

import { companyAdDto } from "@/services/api/company-ad/companyAdDto.fixture"
import type { PartialCompanyDto } from "@/services/api/company/CompanyDto"
import { baseCompanyDto, companyDto, officeDto } from "@/services/api/company/companyDto.fixture"

import { careerFilterForm } from "../career-filter/careerFilterForm.fixture"
import { setUpBackendStores } from "../helpers/setUpBackendStores"

// Jest moves this call above the imports, so the factory loads the fixture itself instead of using
// an imported name.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const FEED = "/student-app/v4/companies/by-filter"

const backend = setUpBackendStores()

const open = async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  return { rootStore, store: rootStore.companyStore }
}

/**
 * Keys and offices run on from the given number, while promotion counts within the batch:
 * companies(10, 10, 2) yields c10 to c19 and promotes c10 and c11.
 */
const companies = (from: number, count: number, promotedCount = 0): PartialCompanyDto[] =>
  Array.from({ length: count }, (_, index) =>
    companyDto(`c${from + index}`, {
      isPromoted: index < promotedCount,
      officeLocations: [officeDto(`o${from + index}`)],
    }),
  )
/**
 * Replies for the feed are used up in the order in which they were queued, so a test queues them
 * in the order of the requests it expects.
 */
const reply = (body: PartialCompanyDto[], more: { delayMs?: number; status?: number } = {}) =>
  backend.control.replyWith({ method: "POST", path: FEED, body, ...more })
/** Lets a load that has been asked for send its request. */
const requestLeaves = () => new Promise(setImmediate)
/**
 * Shows each request as offset and limit: "15+85" asks for up to 85 companies after the first 15.
 */
const pagesAskedFor = async () =>
  (await backend.control.requests(FEED)).map(({ query }) => `${query.offset}+${query.limit}`)

test("the run's first page is short, the label tells whether there is more, and the map fills up to 100", async () => {
  const { rootStore, store } = await open()
  await reply(companies(0, 5))
  await reply(companies(5, 10))
  await reply(companies(15, 85))
  await store.getCompanyFeed("comp_feed")
  expect(store.feedCompanyCountLabel).toBe("5+")
  await store.getCompanyFeed("comp_feed")
  // Feed and map share what they have loaded: 15 companies are in, so the map asks for the missing
  // 85. The second call finds 100 and sends nothing.
  await store.getMapCompanies("comp_map")
  await store.getMapCompanies("comp_map")

  expect(await pagesAskedFor()).toEqual(["0+5", "5+10", "15+85"])
  expect(store.onLastPage).toBe(false)
  expect(store.filteredLocations).toHaveLength(100)
  expect(store.filteredLocations[99]).toMatchObject({ key: "o99", filtered: true, company: { key: "c99" } })

  // Only the first page of the whole run is short. After a sign-out the feed starts at 0 again,
  // but with a full page of 10.
  rootStore.signOutReset()
  await rootStore.companyStore.getCompanyFeed("comp_feed")
  expect((await pagesAskedFor()).at(-1)).toBe("0+10")
})

// The first batch takes two of the three places with c0 and c1. One is left for either c10 or c11,
// and the third batch gets none.
test("three boosted companies at most, until a refresh", async () => {
  const { store } = await open()
  await reply(companies(0, 10, 2))
  await reply(companies(10, 10, 2))
  await reply(companies(20, 10, 2))
  await store.getCompanyFeed("comp_feed")
  await store.getCompanyFeed("comp_feed")
  await store.getCompanyFeed("comp_feed")
  const boosted = store.feedCompanies.slice(0, 3).map(({ key }) => key)
  expect(store.boostedCompanyCount).toBe(3)
  expect(store.boostedCompaniesKeySet).toEqual(new Set(boosted))
  expect(boosted).toEqual(expect.arrayContaining(["c0", "c1"]))

  // The company's own page doesn't bring back the place that it didn't get.
  const demoted = store.companyByKey(boosted.includes("c10") ? "c11" : "c10")!
  const companyKey = demoted.key
  const body = { ...baseCompanyDto(companyKey), isPromoted: true }
  await backend.control.replyWith({ method: "GET", path: `/student-app/v5/companies/${companyKey}`, body })
  expect(await store.getCompany({ companyKey })).toBe("done")
  expect(store.boostedCompanyCount).toBe(3)

  // c20 came in without a place before; the refresh frees all three, so it gets one now. All 30
  // companies stay in the map, though only ten are in the feed.
  await reply(companies(20, 10, 1))
  await store.getCompanyFeed("comp_feed", true)
  expect(store.feedCompanies.map(({ key }) => key)).toEqual(companies(20, 10).map((dto) => dto.companyKey))
  expect([...store.boostedCompaniesKeySet]).toEqual(["c20"])
  expect(store.companyCount).toBe(30)
})

test("thousands of offices come in steps, and all of them before their company", async () => {
  const { rootStore, store } = await open()
  const officeLocations = Array.from({ length: 5000 }, (_, index) => officeDto(`o${index}`))
  await reply([companyDto("chain", { officeLocations })])
  const { officeLocations: held } = rootStore.officeLocationStore
  const steps: string[] = []
  // A reaction doesn't run its effect for the starting value, so steps holds changes only: several
  // batches of offices, then the company by itself.
  const stop = reaction(
    () => `${held.size} offices, ${store.companyCount} companies`,
    (step) => steps.push(step),
  )
  await store.getMapCompanies("comp_map")
  stop()
  expect(steps.length).toBeGreaterThan(2)
  expect(steps.slice(-2)).toEqual(["5000 offices, 0 companies", "5000 offices, 1 companies"])
  expect(store.filteredLocations).toHaveLength(5000)
})

test("a refresh during a slow page starts over after it, and the map goes on from there", async () => {
  const { store } = await open()
  await reply(companies(0, 5), { delayMs: 500 })
  await reply(companies(50, 10))
  await reply(companies(60, 15))
  const loads: Promise<unknown>[] = [store.getCompanyFeed("comp_feed"), store.getCompanyFeed("comp_feed")]
  // The first request has to be out before the refresh is asked for; otherwise there would be no
  // page under way to discard.
  await requestLeaves()
  store.setShouldRefreshFeed(true)
  loads.push(store.getCompanyFeed("comp_feed"), store.getMapCompanies("comp_map"))
  await Promise.all(loads)

  // Four calls make three requests, since the second call joins the first. The five companies of
  // the slow page are dropped, the refresh brings c50 to c59, and the map asks for the other 90
  // and gets 15, up to c74.
  expect(await pagesAskedFor()).toEqual(["0+10", "0+10", "10+90"])
  expect(store.shouldRefreshFeed).toBe(false)
  expect(store.feedCompanies.map(({ key }) => key)).toEqual(companies(50, 25).map((dto) => dto.companyKey))
  expect(store.companyByKey("c0")).toBeUndefined()
  expect([store.getCompanyFeedStatus, store.getMapCompaniesStatus]).toEqual(["done", "done"])
})

test("a map that was loading at a restart is filled again", async () => {
  const { store } = await open()
  await reply(companies(0, 40), { delayMs: 500 })
  await reply(companies(50, 10))
  await reply(companies(60, 15))
  const load = store.getMapCompanies("comp_map")
  await requestLeaves()
  await Promise.all([load, store.getCompanyFeed("comp_feed", true)])
  // The restart discards the map's 40 companies. The load that fills the map again may outlast
  // both awaited promises, so the test waits for the status instead.
  await when(() => store.getMapCompaniesStatus === "done", { timeout: 20_000 })
  expect(store.feedCompanies.map(({ key }) => key)).toEqual(companies(50, 25).map((dto) => dto.companyKey))
})

test("a new filter reaches the server once, also when a refresh comes right behind it", async () => {
  const { rootStore, store } = await open()
  await reply(companies(0, 5), { delayMs: 500 })
  const load = store.getCompanyFeed("comp_feed")
  await requestLeaves()
  rootStore.careerFilter.setFilter(careerFilterForm({ areas: [] }))
  await Promise.all([load, store.updateFilter(), store.getCompanyFeed("comp_feed", true)])
  const bodies = (await backend.control.requests(FEED)).map(({ body }) => body ?? null)
  // The first request went out without a filter. An array must match in length too, so a third
  // request would fail the test.
  expect(bodies).toMatchObject([null, { areas: [], workModels: ["onsite", "hybrid", "remote"] }])
  expect(store.companyByKey("c0")).toBeUndefined()
})

test("a feed whose refresh failed stays, and the next page starts it over", async () => {
  const { store } = await open()
  await reply(companies(0, 5, 1))
  await store.getCompanyFeed("comp_feed")
  await reply([], { status: 400 })
  await store.getCompanyFeed("comp_feed", true)
  expect([store.getCompanyFeedStatus, store.feedCompanyCount]).toEqual(["error", 5])
  await reply(companies(20, 3))
  // No refresh is asked for here, yet c0 to c4 are gone afterwards: the failed one is still due.
  // Three companies on a page of ten also mean the end, hence a label without "+".
  await store.getCompanyFeed("comp_feed")
  expect(store.feedCompanies.map(({ key }) => key)).toEqual(["c20", "c21", "c22"])
  expect(store.feedCompanyCountLabel).toBe("3")
})

test("ads stand in the feed only while nothing is coming up", async () => {
  const { rootStore, store } = await open()
  const path = "/student-app/v5/company-ads/by-placement"
  // Both ad loads use the same path, so the replies have to be queued in the order of the two
  // calls below.
  await backend.control.replyWith({ method: "GET", path, body: [companyAdDto("sneaky")] })
  await backend.control.replyWith({ method: "GET", path, body: [companyAdDto("big")] })
  await rootStore.companyAdStore.getCompanyAds("feed", "comp_feed")
  await rootStore.companyAdStore.getCompanyAds("carousel", "comp_feed")
  await reply(companies(0, 4, 1))
  await store.getCompanyFeed("comp_feed")
  const rows = () => store.companyFeed.map((item) => (typeof item === "string" ? item : item.key))

  rootStore.activityStore.setHasUpcomingActivities("yes")
  expect(rows()).toEqual(["PROMOTION_HEADER", "c0", "PROMOTION_FOOTER", "c1", "c2", "c3"])
  rootStore.activityStore.setHasUpcomingActivities("no")
  // The ad opens the feed at position 0. At position 2 no further ad is left, so the carousel
  // takes the spot.
  expect(rows()).toEqual(["sneaky", "c0", "c1", "CAREER_ADS", "c2", "c3"])
})
