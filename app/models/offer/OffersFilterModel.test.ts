/*
 * Checks the filter through a whole root store on a fake server, since its categories are
 * references into the catalogue. The first two tests read the labels and request data that the
 * filter derives; the last one follows the campaign offer through the offer store, where filter
 * and flag decide whether it is stored and shown.
 */
import { partialOfferDto } from "@/services/api/offer/offerDto.fixture"
import { offerListMapper } from "@/services/api/offer/offerListMapper"

import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

const CAMPAIGN = __ENV__.PLG_OFFER_CATEGORY_KEY

const open = async () => {
  const offerCategories = ["food", "travel", CAMPAIGN].map((key) => ({
    offerCategoryKey: key,
    emoji: "x",
    name: key,
  }))
  const { environment } = fakeEnvironment({
    "post v5/categories": () => ({
      data: { perkCategories: [], subjectAreaCategories: [], offerCategories },
    }),
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  rootStore.setShouldFetchCategories()
  await rootStore.getCategories()
  return rootStore
}

test("the filter tells what it is set to", async () => {
  const { filter } = (await open()).offerStore
  // Loading the catalogue has selected all three categories, which counts as no selection. The
  // order gets its label even at its default.
  expect(filter).toMatchObject({ hasSelections: false, dirtyFieldLabels: ["Sorted by: Newly added"] })

  filter.setFilter({
    locationType: "online",
    offerCategoryKeys: { food: true, travel: false },
    sortType: "company-name-desc",
  })
  expect(filter.dirtyFieldLabels).toEqual(["Type: Online", "Categories: 1", "Sorted by company: Z to A"])
  expect(filter.sortingDto).toEqual({ orderBy: "companyName", sortOrder: "desc" })
  expect(filter.filterDto.offerCategoryKeys).toEqual(["food"])
})

test("without an answer, the filter selects the categories of the run before", async () => {
  // The fake server gets no responder for categories here, so "food" can only come from this
  // initial state.
  const offerCategories = { food: { key: "food", emoji: "x", name: "Food" } }
  const state = { ...initialState, offerCategoryStore: { offerCategories } }
  const rootStore: RootStore = RootStoreModel.create(state, fakeEnvironment().environment)
  rootStore.setShouldFetchCategories()
  await rootStore.getCategories()
  expect(rootStore.offerStore.filter.filterDto.offerCategoryKeys).toEqual(["food"])
})

/**
 * The flags are global, so the changed ones would otherwise leak into later tests.
 */
const flags = globalThis.__FLAGS__
afterEach(() => {
  globalThis.__FLAGS__ = flags
})

// The numbers are the offers stored and those in the feed. The campaign category alone shows the
// offer; with "food" beside it, addOffer drops it. With the flag off, addOffer lets it in and only
// feedOffers hides it, hence 1 and 0.
test.each([
  [true, [CAMPAIGN], 1, 1],
  [true, [CAMPAIGN, "food"], 0, 0],
  [false, [CAMPAIGN], 1, 0],
])("campaign on: %s, categories: %j", async (PLG_OFFER, categories, storedCount, feedCount) => {
  globalThis.__FLAGS__ = { ...flags, PLG_OFFER }
  const { offerStore } = await open()
  const offerCategoryKeys = Object.fromEntries(categories.map((key) => [key, true]))
  offerStore.filter.setFilter({ locationType: "all", offerCategoryKeys, sortType: "time-new" })

  const { offers, ...references } = offerListMapper([partialOfferDto(__ENV__.PLG_OFFER_KEY)], 1)
  // Brings in the owner first; without it addOffers would store nothing in any of the cases.
  offerStore.setExternalData(references)
  offerStore.addOffers(offers, "offr_feed")
  expect([offerStore.offerCount, offerStore.feedOffers.length]).toEqual([storedCount, feedCount])
})
