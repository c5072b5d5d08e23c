/*
 * Runs the ad store against faked endpoints and checks its random yet lasting order, where an ad
 * shows, where its link leads and what gets recorded. Each test passes its ads to setup, loads
 * them through the store's own actions and then reads the views. The results also depend on the
 * globals __ENV__ and __FLAGS__, so the hooks restore both after each test.
 */
import { autorun } from "mobx"

import { companyAdDto } from "@/services/api/company-ad/companyAdDto.fixture"
import type { CompanyAdDto } from "@/services/api/company-ad/companyAdMapper"
import { logger } from "@/utils/logger/LoggerIndex"

import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { CompanyAdStoreModel } from "./CompanyAdStoreModel"

const PINNED_KEY = "pinned"
const url = "https://bank.test/?a=1&b=2"

const setup = (ads: CompanyAdDto[]) => {
  const { environment, responders } = fakeEnvironment({
    "get v5/company-ads/by-placement": () => ({ data: ads }),
    "get v5/company-ads/a": () => ({ data: companyAdDto("a") }),
  })
  return { store: CompanyAdStoreModel.create({}, environment), responders }
}

/**
 * Kept before any test runs. The tests replace these objects as a whole and never write into them,
 * so putting the kept ones back undoes the changes.
 */
const { __ENV__: env, __FLAGS__: flags } = globalThis
beforeEach(() => {
  globalThis.__ENV__ = { ...env, PINNED_COMPANY_AD_KEYS: [PINNED_KEY] }
})
afterEach(() => {
  globalThis.__ENV__ = env
  globalThis.__FLAGS__ = flags
  jest.restoreAllMocks()
})

// Of 25 ads the pinned one arrives last. It still leads, and the cut to 20 leaves room for 19 of
// the other 24.
test("the carousel holds 20 ads behind the pinned one, and outlives a failed load", async () => {
  jest.spyOn(logger, "apiError").mockReturnValue()
  const { store, responders } = setup([
    ...Array.from({ length: 24 }, (_, index) => companyAdDto(`ad ${index}`)),
    companyAdDto(PINNED_KEY),
  ])
  await store.getCompanyAds("carousel", "hm_fd")
  responders["get v5/company-ads/by-placement"] = () => ({ status: 500 })
  await store.getCompanyAds("carousel", "hm_fd")

  expect(store.getCompanyAdsStatus).toBe("error")
  expect(store.companyAdCarouselList).toHaveLength(20)
  expect(store.companyAdCarouselList[0]?.key).toBe(PINNED_KEY)
  expect(store.hasSneakyCompanyAds).toBe(false)
})

test("an ad shows where it came in last, and moving it leaves the others in their order", async () => {
  const recordLoad = jest.spyOn(logger, "recordLoad").mockReturnValue()
  // Twelve ads, since with only a few a fresh shuffle could repeat the old order by chance.
  const keys = [..."abcdefghijkl"]
  const { store } = setup(keys.map((key) => companyAdDto(key)))
  await store.getCompanyAds("feed", "hm_fd")
  const shown: string[][] = []
  // The autorun keeps the list observed, and so cached. Without an observer each read could
  // shuffle again, and the two orders couldn't be compared. Its first run is immediate and fills
  // shown[0].
  const stop = autorun(() => shown.push(store.sneakyCompanyAdList.map(({ key }) => key)))
  await store.getCompanyAd("a", "checkout-completed", "chkt")
  stop()

  expect(shown.at(-1)).toEqual(shown[0]?.filter((key) => key !== "a"))
  expect(shown.at(-1)).toHaveLength(keys.length - 1)
  expect(recordLoad).toHaveBeenLastCalledWith(
    expect.objectContaining({
      action: "refresh",
      context: "chkt",
      metadata: expect.objectContaining({ company_ad_placement: "checkout-completed" }),
    }),
  )
})

// An empty link counts as none and gives null. With redirects on, the whole address is encoded, so
// its own "&b=2" stays part of continueTo.
test.each([
  ["without a link", null, true, null],
  ["with an empty link", "", true, null],
  ["while redirects are off", url, false, url],
  [
    "while redirects are on",
    url,
    true,
    "https://go.test/redirect?continueTo=https%3A%2F%2Fbank.test%2F%3Fa%3D1%26b%3D2",
  ],
])("where an ad leads %s", async (_, link, hasRedirects, expected) => {
  globalThis.__ENV__ = { ...__ENV__, REDIRECT_ROOT_URL: "https://go.test/redirect" }
  globalThis.__FLAGS__ = { ...flags, AD_REDIRECTS_2: hasRedirects }
  const { store } = setup([companyAdDto("a", { url: link })])
  await store.getCompanyAds("feed", "hm_fd")

  expect(store.companyAdByKey("a")?.redirectUrl).toBe(expected)
  expect(store.companyAdByKey("a")?.loggermeta.company_ad_has_url).toBe(Boolean(link))
})

test("a list records the ads on its screen only while it is itself on screen", async () => {
  const { store } = setup([companyAdDto("a"), companyAdDto("b")])
  await store.getCompanyAds("feed", "hm_fd")
  // Spied on only after the load, so that nothing but the list's own records is counted.
  const record = jest.spyOn(logger, "record").mockResolvedValue()
  store.setViewabilityModule("jobs", "job_fd")
  const list = store.viewabilityModuleByKey("jobs")!
  // The store holds no ad with the key "gone", so it must yield no record; "a" is held but not in
  // view.
  list.setViewableCompanyAds(["b", "gone"])
  list.recordImpressions()
  expect(record).not.toHaveBeenCalled()

  list.setIsViewable(true)
  list.recordImpressions()
  expect(record.mock.calls).toEqual([
    [
      expect.objectContaining({
        ...{ action: "view", element: "crd", target: "bst", context: "job_fd" },
        entities: { rootCompanyKeys: ["bank"], companyAdKey: "b" },
      }),
      false,
    ],
  ])
})
