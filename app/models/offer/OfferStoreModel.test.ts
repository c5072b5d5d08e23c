/** @jest-environment node */
import { when } from "mobx"

import { openUrl } from "@/platform/urlOpener/openUrl"
import type { PartialOfferDto } from "@/services/api/offer/OfferDto"
import { ownerDto, partialOfferDto } from "@/services/api/offer/offerDto.fixture"

import { setUpBackendStores } from "../helpers/setUpBackendStores"
import { isConsumableOffer, isOnlineOffer } from "./OfferModel"

// Jest hoists these calls above the imports, so the stores load with the replacements already in
// place.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)
jest.mock("@/platform/urlOpener/openUrl", () => ({ openUrl: jest.fn().mockResolvedValue(undefined) }))

const FEED = "/student-app/v5/offers/by-filter"

const backend = setUpBackendStores()

/**
 * Each call signs in anew and gives a root store of its own, so two calls can play two phones. The
 * categories are loaded first, as the offers refer to them.
 */
const open = async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  await rootStore.getCategories()
  return { rootStore, store: rootStore.offerStore }
}

/**
 * The keys count on from `from`: `offers(6, 10)` gives o6 to o15.
 */
const offers = (from: number, count: number) =>
  Array.from({ length: count }, (_item, index) => partialOfferDto(`o${from + index}`))
/**
 * Prepares the answer to one request. Several are used up in turn, and after that the backend
 * answers with its sample offers.
 */
const reply = (body: PartialOfferDto[], more: { delayMs?: number; status?: number } = {}) =>
  backend.control.replyWith({ method: "POST", path: FEED, body, ...more })
/**
 * Writes each request as offset and limit, so "6+10" asks for ten offers after the first six.
 */
const pagesAskedFor = async () =>
  (await backend.control.requests(FEED)).map(({ query }) => `${query.offset}+${query.limit}`)
const keysOf = (list: { key: string }[]) => list.map(({ key }) => key)

test("only the first page of the run is short, and a failed one is asked for again", async () => {
  const { rootStore, store } = await open()
  await reply([], { status: 400 })
  await reply(offers(0, 6))
  await reply(offers(6, 10))
  await reply(offers(16, 3))
  // Five calls make four requests. The first fails, so its page is asked for again, and the last
  // page brings 3 offers instead of 10, which marks the end and leaves the fifth call nothing to
  // load.
  for (let page = 0; page < 5; page++) await store.getOffersByFilter()
  expect(await pagesAskedFor()).toEqual(["0+6", "0+6", "6+10", "16+10"])
  // The three pages hold 6, 10 and 3 offers, and their places run on from 1 to 19 across them.
  expect(store.feedOffers.map(({ feedIndex }) => feedIndex)).toEqual([...Array(19).keys()].map((i) => i + 1))

  // Only what the server sends again stays in the feed, in the new order.
  await reply([partialOfferDto("o7"), partialOfferDto("o2")])
  // With `true` the feed starts again from its first page, although its end had been reached.
  await store.getOffersByFilter("offr_feed", true)
  expect(keysOf(store.feedOffers)).toEqual(["o7", "o2"])
  // Offers that leave the feed stay in the store, where other lists may still show them.
  expect(store.offerCount).toBe(19)

  rootStore.signOutReset()
  await rootStore.offerStore.getOffersByFilter()
  // Signing out doesn't begin a new run, so the first page now has the full length of 10.
  expect((await pagesAskedFor()).at(-1)).toBe("0+10")
})

test("a new filter that is applied during a load replaces it", async () => {
  const { store } = await open()
  // The delay keeps this load under way while the filter changes.
  await reply(offers(0, 10), { delayMs: 500 })
  const firstLoad = store.getOffersByFilter()
  store.filter.setFilter({ locationType: "online", offerCategoryKeys: { tech: true }, sortType: "time-new" })
  await store.getOffersByFilter("offr_feed", true)

  // The late answer to the first load must not add its ten offers to the new feed.
  expect(keysOf(store.feedOffers)).toEqual(["korvex-headphones"])
  // The chosen categories are sent as a list of keys, and the sort type isn't part of the body.
  expect((await backend.control.requests(FEED)).at(-1)?.body).toEqual({
    locationType: "online",
    offerCategoryKeys: ["tech"],
    userLocation: null,
  })
  // The replaced load still settles without an error, so whoever waits for it isn't left hanging.
  expect(await firstLoad).toBe("done")
})

test("offers stay when a refresh fails, but not under a filter that they weren't loaded for", async () => {
  const { store } = await open()
  await reply(offers(0, 2))
  await store.getOffersByFilter()
  await reply([], { status: 400 })
  await store.getOffersByFilter("offr_feed", true)
  // The filter is the same, so the old offers still answer it and are better than an empty screen.
  expect(keysOf(store.feedOffers)).toEqual(["o0", "o1"])

  store.filter.setFilter({ locationType: "online", offerCategoryKeys: { tech: true }, sortType: "time-new" })
  await reply([], { status: 400 })
  await store.getOffersByFilter("offr_feed", true)
  // These offers were loaded for another filter and would be wrong under this one, so the feed is
  // empty and shows the error.
  expect([store.feedOffers, store.getOffersByFilterStatus]).toEqual([[], "error"])
  // Works without `true`, since a page that failed is still due.
  await store.getOffersByFilter()
  expect(keysOf(store.feedOffers)).toEqual(["korvex-headphones"])
})

test("an offer whose owner or places can't be read costs the others nothing", async () => {
  const { store } = await open()
  const place = { locationKey: "p", address: "A", latitude: 1, longitude: 1, label: null }
  // The damaged company has a key of its own, so the valid company of the other offers can't stand
  // in for it.
  await reply([
    partialOfferDto("ownerless", { owner: undefined }),
    partialOfferDto("damaged-owner", {
      owner: { type: "company", company: { ...ownerDto.company, companyKey: "x", logo: undefined as never } },
    }),
    partialOfferDto("placeless", { locations: undefined }),
    partialOfferDto("good", { locations: [place], offerCategory: { offerCategoryKey: "unknown" } }),
  ])
  await store.getOffersByFilter()

  // An offer can't be shown without its owner, so the first two are left out. Missing places just
  // count as none.
  expect(keysOf(store.feedOffers)).toEqual(["placeless", "good"])
  // An unknown category leaves the field undefined and doesn't cost the offer its place.
  expect(store.feedOffers[1]).toMatchObject({ ownerName: "shop", category: undefined, hasLocations: true })
})

test("details, code, place in the feed, locations and the owner's promotion survive a list", async () => {
  const { rootStore, store } = await open()
  // Each of the three requests adds its own part: the feed gives the place, `getOffer` the details
  // and `getCode` the code.
  await store.getOffersByFilter()
  await store.getOffer("talvenor-night-train")
  const offer = store.offerByKey("talvenor-night-train")!
  await offer.getCode()
  const { feedIndex, code } = offer
  expect([feedIndex > 0, code]).toEqual([true, expect.stringMatching(/^SNOW/)])

  // Brings the same offer again as part of a list, through the merge that must not lose any of
  // these parts.
  await store.getOffersByCompany(offer.ownerKey)
  await offer.getCode()
  expect(offer).toMatchObject({ feedIndex, code, details: { consumeMethod: { hasCode: true } } })
  // The second `getCode` finds the code still held and sends nothing.
  expect(await backend.control.requests("/student-app/v5/offers/talvenor-night-train/code")).toHaveLength(1)
  expect(keysOf(store.offersByCompanyKey(offer.ownerKey))).toContain("talvenor-skis")
  // The owner that comes with a list must not overwrite the company's fuller record either.
  expect(rootStore.companyStore.companyByKey(offer.ownerKey)?.profile).not.toBeNull()
})

test("redeeming: one request for a double press, then a wait, and no request is repeated", async () => {
  const { store } = await open()
  await store.getOffer("angan-coffee")
  const offer = store.offerByKey("angan-coffee")
  if (!isConsumableOffer(offer)) throw new Error("The sample offer has changed")
  const path = "/student-app/v5/offers/angan-coffee/consume"

  await backend.control.replyWith({ method: "POST", path, status: 500, body: {} })
  await offer.consume()
  // This failure has no message of its own, so undefined is expected and not a text.
  expect([offer.consumeStatus, offer.consumeErrorMessage]).toEqual(["error", undefined])
  // A failed redemption isn't sent again by itself, as the first one might have counted.
  expect(await backend.control.requests(path)).toHaveLength(1)
  offer.resetConsumeState()

  // The second call finds the first one pending and returns, so the total is 2: the failed request
  // and one more.
  await Promise.all([offer.consume(), offer.consume()])
  expect(await backend.control.requests(path)).toHaveLength(2)
  expect(offer.consumeStatus).toBe("done")
  expect(offer.details.consumeMethod.consumableAt?.getTime()).toBeGreaterThan(Date.now())

  // Pressed again during the wait, which the server refuses.
  await offer.consume()
  // The text stops after "in" or "at" and a space, so the time itself isn't part of it.
  expect(offer.consumeErrorMessage).toMatch(/^You can redeem this offer again (in|at) $/)
})

test("a refusal because of another phone's redemption tells when the next one is possible", async () => {
  const load = async () => {
    const { store } = await open()
    await store.getOffer("angan-coffee")
    return store.offerByKey("angan-coffee")!
  }
  // Two sign-ins to the same account stand for two phones, neither of which sees the other's
  // redemption by itself.
  const [offer, sameOffer] = [await load(), await load()]
  await sameOffer.consume()
  // Slows down the reload that follows the refusal, so an error shown too early would be caught
  // without its time.
  await backend.control.replyWith({ method: "GET", path: "/student-app/v5/offers/angan-coffee", delayMs: 300 })
  const redeemed = offer.consume()
  // Wakes at the very moment the error appears. By then the time of the next redemption has to be
  // there.
  await when(() => offer.consumeStatus === "error")
  if (!isConsumableOffer(offer)) throw new Error("The sample offer has changed")
  expect(offer.details.consumeMethod.consumableAt?.getTime()).toBeGreaterThan(Date.now())
  // Lets the redemption finish, so that nothing runs on into the next test.
  await redeemed
})

test("quick presses on save end as the server does", async () => {
  const { store } = await open()
  await store.getOffersByFilter()
  const offer = store.feedOffers[0]!
  const unsave = "/student-app/v5/offers/unsave"
  await backend.control.replyWith({
    method: "PUT",
    path: "/student-app/v5/offers/save",
    status: 400,
    body: {},
  })
  // The offer shows as saved at once and goes back when the server refuses.
  await offer.toggleSaved()
  expect(offer.isSaved).toBe(false)

  // Starting from unsaved, the three presses go to saved, unsaved and saved before any answer
  // arrives.
  const presses = [offer.toggleSaved(), offer.toggleSaved(), offer.toggleSaved()]
  expect(offer.isSaved).toBe(true)
  await Promise.all(presses)
  await store.getSavedOffers()
  expect(keysOf(store.savedOffers)).toContain(offer.key)
  // The middle press was overtaken by the third, so its request is not sent at all.
  expect(await backend.control.requests(unsave)).toHaveLength(0)
})

test("memberships and student verification decide who may use an offer", async () => {
  const { store } = await open()
  // Only `getOffer` brings the details on which eligibility rests. Without them the result would
  // be undefined and not false.
  for (const key of ["union-bike-repair", "data-hoodie", "korvex-headphones"]) await store.getOffer(key)
  const eligible = ["union-bike-repair", "data-hoodie", "korvex-headphones"].map(
    (key) => store.offerByKey(key)?.details?.accountIsEligible,
  )
  expect(eligible).toEqual([true, false, true])
})

test("the partner shop opens through its affiliate page, which is counted", async () => {
  const { store } = await open()
  await store.getOffer("korvex-headphones")
  const offer = store.offerByKey("korvex-headphones")
  if (!isOnlineOffer(offer)) throw new Error("The sample offer has changed")
  // The flag is shared by all tests, so it is on for this one call and switched off right after
  // it.
  __FLAGS__.AD_REDIRECTS_2 = true
  await offer.details.consumeMethod.goToOffer()
  __FLAGS__.AD_REDIRECTS_2 = false

  const [address] = jest.mocked(openUrl).mock.calls.at(-1)!
  // The opened address is the one that counts the visit, and it carries the real target as a
  // parameter, which `get` decodes.
  const target = new URL(address).searchParams.get("continueTo")
  // The country's settings supply both the path and the affiliate's name and id, which are the
  // same.
  expect(target).toContain("/se_kivo/login/rewardspartner?affiliatename=se_kivo&affiliateid=se_kivo&")
  // The shop's address stands at the very end with its own "?" and "&" as they are, so no further
  // parameter may follow it.
  expect(target).toMatch(/&redirectUrl=https:\/\/shop\.korvex\.example\/headphones\?sort=price&students=1$/)
})
