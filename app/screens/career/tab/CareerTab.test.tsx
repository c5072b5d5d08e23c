/*
 * Runs the career tab against real stores and a fake server, for companies and jobs alike. The
 * scrolling list is mocked away, so a test reports viewable rows itself, while the toggle, the map
 * loading and the recording are real. Requests are gathered in one array that the tests empty
 * between steps, so each count covers just the step before it.
 */
import { act, fireEvent, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import type { ViewabilityChange } from "@/hooks/viewability/useViewabilityHandler"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { companyDto } from "@/services/api/company/companyDto.fixture"
import { partialCompanyMapper } from "@/services/api/company/companyMapper"
import { jobDto } from "@/services/api/job/jobDto.fixture"
import { partialJobMapper } from "@/services/api/job/jobMapper"
import * as maps from "@/platform/map/hasMaps"
import { logger } from "@/utils/logger/LoggerIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { CareerTab } from "./CareerTab"

/**
 * The mocked list stores its latest callback here. Jest lifts the mock above the imports and lets
 * its factory use outer variables whose names begin with "mock".
 */
let mockScroll = (_change: ViewabilityChange) => {}
jest.mock("@/components/list/ScrollerUnderBar", () => ({
  ScrollerUnderBar: ({ onViewableItemsChanged }: { onViewableItemsChanged: typeof mockScroll }) => {
    mockScroll = onViewableItemsChanged
    return null
  },
}))

const FEEDS = { company: "post /v4/companies/by-filter", job: "post /v4/jobs/by-filter" }

const open = (context: "company" | "job") => {
  // As many as a page of the list has.
  const keys = ["bank", "clerk", ...Array.from({ length: 8 }, (_, index) => `item ${index}`)]
  const { environment, requests } = fakeEnvironment({
    [FEEDS.company]: () => ({ data: keys.map((key) => companyDto(key)) }),
    [FEEDS.job]: () => ({ data: keys.map((key) => jobDto(key)) }),
  })
  const rootStore = RootStoreModel.create(initialState, environment)
  const { companyStore, jobStore } = rootStore
  // One company and one job are put in the stores by hand, because open returns its item before
  // the feed's answer has arrived.
  companyStore.addCompanies([partialCompanyMapper(1)(companyDto("bank"), 0)], "")
  jobStore.addJobs([partialJobMapper(1)(jobDto("clerk"), 0)])
  showTestScreen(() => (
    <ThemeWrapper>
      <RootStoreProvider value={rootStore}>
        <CareerTab context={context} />
      </RootStoreProvider>
    </ThemeWrapper>
  ))
  return {
    item: context === "job" ? jobStore.jobByKey("clerk") : companyStore.companyByKey("bank"),
    store: context === "job" ? jobStore : companyStore,
    requests,
  }
}

const press = async (name: string) => {
  fireEvent.press(screen.getByRole("button", { name }))
  // An empty async act lets the promises and effects that the press has started settle before the
  // test goes on.
  await act(async () => {})
}

test.each([
  ["company", "/v4/companies/by-filter"],
  ["job", "/v4/jobs/by-filter"],
] as const)(
  "the %s tab loads its map once, and records what is in view at each return to the list",
  async (context, path) => {
    jest.spyOn(logger, "apiError").mockImplementation(() => {})
    const record = jest.spyOn(logger, "record").mockResolvedValue()
    const { item, requests } = open(context)
    await act(async () => {})
    act(() => mockScroll({ changed: [{ item, isViewable: true }], viewableItems: [{ item }] }))
    // Forgets the first sight of the item, so that what follows counts only what the toggling
    // records.
    record.mockClear()
    requests.length = 0

    await press("Map")
    expect(record).not.toHaveBeenCalled()
    await press("List")
    expect(record.mock.calls).toMatchObject([[{ action: "view", element: "crd" }, false]])
    await press("Map")
    await press("List")
    // The mock was not cleared in between: two returns to the list make two records.
    expect(record).toHaveBeenCalledTimes(2)
    // The map was opened twice but asked the server once, since the second opening found nothing
    // lacking.
    expect(requests.filter((request) => request.includes(path))).toHaveLength(1)
  },
)

test.each(["company", "job"] as const)(
  "the %s tab fills its map anew once the feed has been started over",
  async (context) => {
    const { requests, store } = open(context)
    await press("Map")
    // Taking the requests out while counting them makes each call start from zero.
    const countRequests = () => requests.splice(0).filter((request) => request === FEEDS[context]).length
    countRequests()

    await act(() => store.updateFilter())
    // With the map in view, one request starts the feed over and another fills the map.
    expect(countRequests()).toBe(2)

    await press("List")
    await act(() => store.updateFilter())
    // With the list in view, only the feed is asked for; the map's request follows when the map is
    // opened.
    expect(countRequests()).toBe(1)
    await press("Map")
    expect(countRequests()).toBe(1)
  },
)

test("a phone without maps shows the list alone", async () => {
  jest.useFakeTimers()
  jest.replaceProperty(maps, "hasMaps", false)
  open("company")
  // Three seconds outlast the two after which the map would be rendered in advance.
  await act(() => jest.advanceTimersByTimeAsync(3000))
  expect(screen.queryByRole("button", { name: "Map" })).toBeNull()
  // A map rendered in advance is hidden behind the list, so a plain query would miss it even if it
  // were there.
  expect(screen.queryByLabelText("Map", { includeHiddenElements: true })).toBeNull()
  jest.useRealTimers()
})
