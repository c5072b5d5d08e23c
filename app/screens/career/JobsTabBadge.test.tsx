/*
 * Follows the badge through a real root store with a fake environment, from jobs being added to
 * the tab being visited.
 */
import { act, render, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { jobDto } from "@/services/api/job/jobDto.fixture"
import { partialJobMapper } from "@/services/api/job/jobMapper"
import { JobsTabBadge } from "./JobsTabBadge"

test("counts the jobs published since the visit before, also those loaded later, until the tab is opened", () => {
  const rootStore = RootStoreModel.create(initialState, fakeEnvironment().environment)
  const { jobStore } = rootStore
  // The visit before, at 2000 ms after the epoch, against which the start dates below are
  // measured.
  jobStore.setPersistedLastJobsVisitDate(new Date(2000))
  render(
    <RootStoreProvider value={rootStore}>
      <JobsTabBadge />
    </RootStoreProvider>,
    { wrapper: ThemeWrapper },
  )
  // Of the starts 1000, 3000 and 4000, the last two are later than 2000, so the badge shows 2.
  // They are added after the render, which also proves that the count follows the store.
  const jobs = [1000, 3000, 4000].map((startDate) => jobDto(`${startDate}`, { startDate }))
  act(() => jobStore.addJobs(jobs.map(partialJobMapper(1))))
  screen.getByText("2")

  // Stands in for opening the tab, which is not rendered here.
  act(() => jobStore.setVisitedJobsTab())
  expect(screen.queryByText("2")).toBeNull()
})
