import { act, render, screen, userEvent } from "@testing-library/react-native"

import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment, heldReply } from "@/models/helpers/fakeEnvironment"
import type { FullJob } from "@/models/job/JobModel"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { jobDto } from "@/services/api/job/jobDto.fixture"
import { jobMapper } from "@/services/api/job/jobMapper"
import { logger } from "@/utils/logger/LoggerIndex"

import { JobButtonStack } from "./JobButtonStack"

const mockOpened: string[] = []
jest.mock("@/platform/urlOpener/openUrl", () => ({
  openUrl: async (url: string) => void mockOpened.push(url),
}))

const createJob = (originalJobUrl: string | null) => {
  const answer = heldReply()
  const bodies: unknown[] = []
  const { environment } = fakeEnvironment({
    "post /v4/jobs/a/interact": (body) => {
      bodies.push(body)
      return answer.responder()
    },
  })
  const { jobStore } = RootStoreModel.create(initialState, environment)
  const contact = { contactName: null, contactEmail: "hej@studs.test", contactPhone: null }
  const dto = {
    ...jobDto("a"),
    ...contact,
    originalJobUrl,
    description: "",
    endDate: 1,
    qualifications: null,
  }
  jobStore.addJob(jobMapper()(dto))
  return { job: jobStore.jobByKey("a") as FullJob, bodies, answer }
}

test.each([
  ["https://studs.test/job", "View more and apply", "visit_url", "job_url", "https://studs.test/job"],
  [null, "Send a message", "visit_mailto", "job_eml", "mailto:hej@studs.test"],
])("with the page %s, students apply by %s", async (page, name, action, target, url) => {
  jest.spyOn(logger, "apiError").mockImplementation(() => {})
  const record = jest.spyOn(logger, "record").mockResolvedValue()
  record.mockClear()
  mockOpened.length = 0
  const { job, bodies, answer } = createJob(page)
  render(<JobButtonStack job={job} />, { wrapper: ThemeWrapper })

  // Only one press counts while the company is being told.
  await userEvent.press(screen.getByRole("button", { name }))
  await userEvent.press(screen.getByRole("button", { name }))
  expect(mockOpened).toEqual([])
  await act(async () => answer.send({ status: 400 }))
  expect(mockOpened).toEqual([url])
  expect(bodies).toEqual([{ action }])
  expect(record.mock.calls).toMatchObject([[{ action: "opn", target, entities: { jobKey: "a" } }, false]])
})
