/*
 * Renders the button stack with a real store over a faked server and a mocked opener, then checks
 * what a double press opens, sends and records. `createJob` builds the job from a dto and also
 * returns the list in which the request bodies gather. The clock stands still within a test and
 * moves on between tests, so two presses count as double only inside the same test.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native"

import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment, heldReply } from "@/models/helpers/fakeEnvironment"
import type { FullJob } from "@/models/job/JobModel"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { jobDto } from "@/services/api/job/jobDto.fixture"
import { jobMapper } from "@/services/api/job/jobMapper"
import { logger } from "@/utils/logger/LoggerIndex"
import { Time } from "@/utils/Time"

import { JobButtonStack } from "./JobButtonStack"

/**
 * Jest lifts `jest.mock` above the other statements and lets its factory use outer variables only
 * when their names start with "mock". The array is first touched when a url is opened, by which
 * time it exists.
 */
const mockOpened: string[] = []
jest.mock("@/platform/urlOpener/openUrl", () => ({
  openUrl: async (url: string) => void mockOpened.push(url),
}))

const createJob = (originalJobUrl: string | null, contactEmail = "hej@studs.test") => {
  const bodies: unknown[] = []
  const { environment } = fakeEnvironment({
    "post /v4/jobs/a/interact": (body) => {
      bodies.push(body)
      return heldReply().responder()
    },
  })
  const { jobStore } = RootStoreModel.create(initialState, environment)
  const contact = { contactName: null, contactEmail, contactPhone: null }
  const dto = {
    ...jobDto("a"),
    ...contact,
    originalJobUrl,
    description: "",
    endDate: 1,
    qualifications: null,
  }
  jobStore.addJob(jobMapper()(dto))
  return { job: jobStore.jobByKey("a") as FullJob, bodies }
}

let now = Date.now()
beforeEach(() => {
  // Later than a double press takes.
  jest.spyOn(Date, "now").mockReturnValue((now += Time.SECOND))
})
afterEach(() => jest.restoreAllMocks())

test.each([
  ["https://studs.test/job", "View more and apply", "visit_url", "job_url", "https://studs.test/job"],
  [null, "Send a message", "visit_mailto", "job_eml", "mailto:hej@studs.test"],
])("with the page %s, students apply by %s", async (page, name, action, target, url) => {
  const record = jest.spyOn(logger, "record").mockResolvedValue()
  record.mockClear()
  // Emptied in place, as the mock keeps pushing to this same array and the previous case has left
  // its url there.
  mockOpened.length = 0
  const { job, bodies } = createJob(page)
  render(<JobButtonStack job={job} />, { wrapper: ThemeWrapper })

  const button = screen.getByRole("button", { name })
  // Both presses share one frozen time, so the second is dropped and each list below holds a
  // single entry.
  act(() => {
    fireEvent.press(button)
    fireEvent.press(button)
  })
  expect(mockOpened).toEqual([url])
  expect(bodies).toEqual([{ action }])
  expect(record.mock.calls).toMatchObject([[{ action: "opn", target, entities: { jobKey: "a" } }, false]])
})

// An empty address counts as none, just as a null page does.
test("a job without page and address offers nothing to press", () => {
  render(<JobButtonStack job={createJob(null, "").job} />, { wrapper: ThemeWrapper })
  expect(screen.queryByRole("button")).toBeNull()
})
