/*
 * Checks when the career header starts the feeds over, with a store made of plain mocks. The
 * header's two faces are replaced by short texts, so that a test can tell which one is shown.
 * Changing the observable account makes the header render again and run its effect.
 */
import { act, render, screen } from "@testing-library/react-native"
import { observable, runInAction } from "mobx"
import { Text } from "react-native"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { CareerHeader } from "./CareerHeader"

// Jest moves this call above the imports, so the factory has to require Text itself instead of
// using the imported one.
jest.mock("@/modules/ModulesIndex", () => {
  const { Text } = require("react-native")
  return {
    AppSearchScreen: ({ children }: React.PropsWithChildren) => (
      <>
        <Text>search</Text>
        {children}
      </>
    ),
    OnboardingHeader: () => <Text>onboarding</Text>,
  }
})

/**
 * Renders the header with only those parts of the store that it reads, hence the cast. It returns
 * the feed mocks and a way to change the account.
 */
const show = (hasSubjectAreas: boolean) => {
  // Has to be observable, or the later change would go unnoticed by the observer.
  const account = observable({ hasSubjectAreas })
  const getCompanyFeed = jest.fn()
  const getJobFeed = jest.fn()
  const rootStore = {
    accountService: { account },
    companyStore: { getCompanyFeed, setShouldRefreshFeed: jest.fn() },
    jobStore: { getJobFeed, setShouldRefreshFeed: jest.fn() },
  }
  render(
    <RootStoreProvider value={rootStore as unknown as RootStore}>
      <CareerHeader>
        <Text>browser</Text>
      </CareerHeader>
    </RootStoreProvider>,
  )
  return {
    getCompanyFeed,
    getJobFeed,
    // MobX wants the change in an action, and act runs the resulting render and effects before the
    // test goes on.
    change: (hasAreas: boolean) =>
      act(() =>
        runInAction(() => {
          account.hasSubjectAreas = hasAreas
        }),
      ),
  }
}

// Goes from no subject areas to some while the header stays mounted.
test("starts both feeds over once a student has added subject areas", () => {
  const record = jest.spyOn(logger, "recordUserAction").mockImplementation(() => {})
  const { change, getCompanyFeed, getJobFeed } = show(false)
  screen.getByText("onboarding")
  expect(record.mock.calls).toEqual([["show_career_onboarding"]])
  // The first run of the effect only records; loading is left to the tabs, which are not rendered
  // here.
  expect(getCompanyFeed).not.toHaveBeenCalled()

  change(true)
  screen.getByText("search")
  expect(screen.queryByText("onboarding")).toBeNull()
  expect(getCompanyFeed.mock.calls).toEqual([["comp_feed", true]])
  expect(getJobFeed.mock.calls).toEqual([["job_feed", true]])
  // Still one record: the second run of the effect takes the branch for the feeds.
  expect(record).toHaveBeenCalledTimes(1)
})

// The effect finds neither an onboarding shown before nor areas missing, so it does nothing.
test("leaves the feeds alone for a student who has had subject areas all along", () => {
  const { getCompanyFeed } = show(true)
  screen.getByText("search")
  expect(getCompanyFeed).not.toHaveBeenCalled()
})
