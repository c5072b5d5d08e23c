/*
 * Runs the list recorders against a real root store and reads what reaches the logger. Each test
 * feeds a handler with changes made by scroll, covers and uncovers the screen to play a return,
 * and compares the records since the last look. Covered are a list of companies, one of offers,
 * and a carousel of ads that is itself a row of another list.
 */
import type { PropsWithChildren } from "react"
import { act } from "@testing-library/react-native"

import { FeedModuleType } from "@/models/feed/FeedModuleType"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { companyAdDto } from "@/services/api/company-ad/companyAdDto.fixture"
import { companyAdMapper } from "@/services/api/company-ad/companyAdMapper"
import { companyDto } from "@/services/api/company/companyDto.fixture"
import { partialCompanyMapper } from "@/services/api/company/companyMapper"
import { partialOfferDto } from "@/services/api/offer/offerDto.fixture"
import { partialOfferMapper } from "@/services/api/offer/offerMapper"
import { logger } from "@/utils/logger/LoggerIndex"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"

import { useCompanyAdListRecorder } from "./useCompanyAdListRecorder"
import { useCompanyAdsModuleRecorder } from "./useCompanyAdsModuleRecorder"
import { useCompanyListRecorder } from "./useCompanyListRecorder"
import { useOfferListRecorder } from "./useOfferListRecorder"

/**
 * Renders a hook in a screen and returns the screen's controls along with the store's own models,
 * which the tests use as list rows.
 */
const setup = <Result, Props = undefined>(useHook: (props: Props) => Result, initialProps?: Props) => {
  const rootStore: RootStore = RootStoreModel.create(initialState, fakeEnvironment().environment)
  const { companyAdStore, companyStore, offerStore } = rootStore
  companyStore.addCompanies(
    ["bank", "bakery"].map((key, index) => partialCompanyMapper()(companyDto(key), index)),
    "",
  )
  companyAdStore.addCompanyAds(
    ["trainee", "thesis"].map((key) => companyAdMapper("carousel")(companyAdDto(key))),
    "",
  )
  const owner = { type: "company" as const, company: companyDto("bank") }
  offerStore.addOffer(partialOfferMapper()(partialOfferDto("loan", { owner })), "")

  const record = jest.spyOn(logger, "record").mockResolvedValue()
  // Spying again on a method that is already spied on gives the same mock, with the calls of the
  // test before.
  record.mockClear()
  const wrapper = ({ children }: PropsWithChildren) => (
    <RootStoreProvider value={rootStore}>
      <RecordContextProvider context="cr">{children}</RecordContextProvider>
    </RootStoreProvider>
  )
  // Each record is read as its context and one key, that of the ad before the offer before the
  // company, as in "cr_lst bank". Reading takes the calls out of the mock, so the next look starts
  // empty.
  return {
    ...renderHookInScreen(useHook, { wrapper, initialProps }),
    bank: companyStore.companyByKey("bank")!,
    bakery: companyStore.companyByKey("bakery")!,
    loan: offerStore.offerByKey("loan")!,
    trainee: companyAdStore.companyAdByKey("trainee")!,
    thesis: companyAdStore.companyAdByKey("thesis")!,
    /** What has been recorded since the last look. */
    seen: () =>
      record.mock.calls
        .splice(0)
        .map(
          ([{ context, entities: { companyAdKey, offerKey, rootCompanyKeys } = {} }]) =>
            `${context} ${companyAdKey ?? offerKey ?? rootCompanyKeys}`,
        ),
  }
}

/** The change from some rows on screen to others. */
const scroll = (from: unknown[], to: unknown[]) => ({
  changed: [
    ...from.filter((item) => !to.includes(item)).map((item) => ({ item, isViewable: false })),
    ...to.filter((item) => !from.includes(item)).map((item) => ({ item, isViewable: true })),
  ],
  viewableItems: to.map((item) => ({ item })),
})

test("a list records what comes into view, and at each return what is in view, if its conditions hold", () => {
  // The hook's prop is its only focus condition, so that rerender(false) can make it fail later
  // on.
  const { result, seen, ...rest } = setup(
    (isTabVisible: boolean) => useCompanyListRecorder("lst", undefined, [isTabVisible]).companyListRecorder,
    true as boolean,
  )
  const { bank, bakery, trainee, cover, uncover, rerender } = rest
  const handler = result.current
  act(() => handler(scroll([], [bank, trainee])))
  // Here bank leaves and bakery comes. The trainee ad stays in view and isn't among the changed
  // rows, so it is recorded once in all.
  act(() => handler(scroll([bank, trainee], [trainee, bakery])))
  expect(seen()).toEqual(["cr_lst bank", "cr_lst trainee", "cr_lst bakery"])

  cover()
  uncover()
  // Companies and ads are recorded by separate modules, and sorting keeps the test from depending
  // on which comes first. The bank has scrolled away and is missing.
  expect(seen().sort()).toEqual(["cr_lst bakery", "cr_lst trainee"])

  // With the condition false, the same return records nothing.
  rerender(false)
  cover()
  uncover()
  expect(seen()).toEqual([])
  // The handler must outlive every render, since lists keep the first one they get.
  expect(result.current).toBe(handler)
})

test("a list of offers records them and the ads between them likewise", () => {
  const { result, seen, loan, trainee, cover, uncover } = setup(
    () => useOfferListRecorder("lst").offerListRecorder,
  )
  // One offer and one ad, so that both stores have something to repeat at the return.
  act(() => result.current(scroll([], [loan, trainee])))
  expect(seen()).toEqual(["cr_lst loan", "cr_lst trainee"])
  cover()
  uncover()
  expect(seen().sort()).toEqual(["cr_lst loan", "cr_lst trainee"])
})

test("a carousel records its cards only while its row is on screen", () => {
  // Both hooks get the same key, through which the row's recorder finds the carousel's module in
  // the store.
  const { result, seen, trainee, thesis, bank, cover, uncover } = setup(() => ({
    scrollCards: useCompanyAdListRecorder("calendar"),
    scrollRows: useCompanyAdsModuleRecorder("calendar").companyAdModuleRecorder,
  }))
  const { scrollCards, scrollRows } = result.current
  const row = FeedModuleType.CareerAds

  // The row hasn't been reported as visible yet, so the cards are only noted: neither their coming
  // into view nor a return records them.
  act(() => scrollCards(scroll([], [trainee])))
  act(() => scrollCards(scroll([trainee], [trainee, thesis])))
  cover()
  uncover()
  expect(seen()).toEqual([])

  // Now the row appears, and the two cards noted before are recorded together. The bank beside it
  // is no concern of this recorder.
  act(() => scrollRows(scroll([], [bank, row])))
  expect(seen()).toEqual(["cr trainee", "cr thesis"])
  // The trainee card leaves and comes back while the row is visible, which gives one more record;
  // the thesis card stays and gives none.
  act(() => scrollCards(scroll([trainee, thesis], [thesis])))
  act(() => scrollCards(scroll([thesis], [thesis, trainee])))
  expect(seen()).toEqual(["cr trainee"])

  // Once the row has left, the same scrolling and a return are silent again.
  act(() => scrollRows(scroll([bank, row], [bank])))
  act(() => scrollCards(scroll([thesis, trainee], [thesis])))
  act(() => scrollCards(scroll([thesis], [thesis, trainee])))
  cover()
  uncover()
  expect(seen()).toEqual([])
})
