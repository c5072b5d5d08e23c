/*
 * Runs useCareerTabFocus within a test screen against hand-made stores, to check when the intro
 * opens and what a visit records. openTab builds the stores, mounts the hook and hands back the
 * mocks with the screen's controls. Time is faked, so the delay before the intro can be stepped
 * through to the millisecond.
 */
import { act } from "@testing-library/react-native"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { useCareerTabFocus } from "./useCareerTabFocus"

/**
 * Jest lifts jest.mock above the imports and lets its factory refer to outer variables only if
 * their names begin with "mock".
 */
const mockNavigate = jest.fn()
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useNavigation: () => ({ navigate: mockNavigate }),
}))

const LAST_VISIT = new Date("2026-01-10")
const NOW = new Date("2026-02-01")

const openTab = (state: {
  shouldShowCareerOnboarding?: boolean
  showCareerOnboarding?: boolean
  showAppOnboarding?: boolean
  hasUpcomingActivities?: string
}) => {
  const config = { lastJobsVisitDate: LAST_VISIT, showAppOnboarding: state.showAppOnboarding ?? false }
  const account = {
    config,
    shouldShowCareerOnboarding: state.shouldShowCareerOnboarding ?? true,
    setHasVisited: jest.fn(),
    setLastJobsVisitDate: jest.fn(() => {
      // Moves the date as a real visit would, so that unglancedJobCount falls from 3 to 0. That
      // makes the order of logging and remembering visible to the test.
      config.lastJobsVisitDate = NOW
    }),
  }
  const jobStore = {
    setPersistedLastJobsVisitDate: jest.fn(),
    get unglancedJobCount() {
      return config.lastJobsVisitDate === NOW ? 0 : 3
    },
  }
  const rootStore = {
    accountService: { account },
    activityStore: { hasUpcomingActivities: state.hasUpcomingActivities ?? "yes" },
    jobStore,
    uiStore: { showCareerOnboarding: state.showCareerOnboarding ?? true },
  }
  const Probe = () => {
    useCareerTabFocus()
    return null
  }
  const screen = showTestScreen(() => (
    <RootStoreProvider value={rootStore as unknown as RootStore}>
      <Probe />
    </RootStoreProvider>
  ))
  return { ...screen, account, jobStore }
}

beforeEach(() => {
  jest.useFakeTimers()
  mockNavigate.mockClear()
})
afterEach(() => jest.useRealTimers())

// The tour holds the intro back only if hasUpcomingActivities is exactly "no" and
// showAppOnboarding is true. With "dontknow" the first condition fails, so the intro opens.
test.each([
  ["to a new student", {}, true],
  ["not when the account's rules are against it", { shouldShowCareerOnboarding: false }, false],
  ["not in a run that a link has started", { showCareerOnboarding: false }, false],
  ["not on top of the app's own tour", { hasUpcomingActivities: "no", showAppOnboarding: true }, false],
  ["once that tour is over", { hasUpcomingActivities: "no" }, true],
  [
    "before it is known whether the tour comes",
    { hasUpcomingActivities: "dontknow", showAppOnboarding: true },
    true,
  ],
])("opens the intro %s", (_, state, isOpened) => {
  openTab(state)
  // The hook waits 700 ms: nothing may happen at 699, and the one millisecond after it brings the
  // call.
  act(() => jest.advanceTimersByTime(699))
  expect(mockNavigate).not.toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(1))
  expect(mockNavigate.mock.calls).toEqual(isOpened ? [["careerOnboarding"]] : [])
})

test("opens no intro for a student who has signed out meanwhile", () => {
  const { leave } = openTab({})
  leave()
  // The timer was set on first focus and is cleared when the hook unmounts, so none is left to
  // fire.
  act(() => jest.runAllTimers())
  expect(mockNavigate).not.toHaveBeenCalled()
})

test("marks jobs by the visit before, and remembers each new one", () => {
  const record = jest.spyOn(logger, "recordUserAction").mockImplementation(() => {})
  const { account, jobStore, cover, uncover } = openTab({})
  cover()
  uncover()
  // Only the first focus stores the earlier date, and it does so before setLastJobsVisitDate
  // overwrites it. Stored later, it would be NOW.
  expect(jobStore.setPersistedLastJobsVisitDate.mock.calls).toEqual([[LAST_VISIT]])
  expect(account.setHasVisited.mock.calls).toEqual([["career"], ["career"]])
  expect(account.setLastJobsVisitDate).toHaveBeenCalledTimes(2)
  // The first view is logged while 3 jobs are still new, hence true. By the second the visit has
  // been remembered, the count is 0 and the badge is false.
  expect(record.mock.calls).toEqual([
    ["view_career_explorer", undefined, { isShowingCareerTabBadge: true, view_trigger: "initial_render" }],
    ["view_career_explorer", undefined, { isShowingCareerTabBadge: false, view_trigger: "screen_focus" }],
  ])
})
