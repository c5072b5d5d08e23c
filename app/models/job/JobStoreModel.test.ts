/** @jest-environment node */
import { when } from "mobx"

import { officeDto } from "@/services/api/company/companyDto.fixture"
import type { PartialJobDto } from "@/services/api/job/JobDto"
import { jobDto } from "@/services/api/job/jobDto.fixture"
import { logger } from "@/utils/logger/LoggerIndex"

import { setUpBackendStores } from "../helpers/setUpBackendStores"

// Jest lifts this call above the imports, so the stores already load with the fixture in place of
// the real identity provider.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const JOBS = "/student-app/v4/jobs"

const backend = setUpBackendStores()

/**
 * Signs in anew for each test that calls it and hands out the job store of that session.
 */
const open = async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  return { rootStore, store: rootStore.jobStore }
}

/**
 * `jobs(5, 10)` gives j5 to j14, each with one office of the same number, o5 to o14.
 */
const jobs = (from: number, count: number): PartialJobDto[] =>
  Array.from({ length: count }, (_, index) =>
    jobDto(`j${from + index}`, { officeLocations: [officeDto(`o${from + index}`)] }),
  )
/**
 * Replies to the same path are used up in the order in which they were set.
 */
const reply = (body: unknown[], path = `${JOBS}/by-filter`, method = "POST") =>
  backend.control.replyWith({ method, path, body })
/**
 * Shortens each feed request to its offset and limit, such as "5+10", and marks those that carried
 * a body.
 */
const feedRequests = async () =>
  (await backend.control.requests(`${JOBS}/by-filter`)).map(
    ({ query, body }) => `${query.offset}+${query.limit}${body ? " with filter" : ""}`,
  )

test("pages of 5 and 10, the map up to 100, and the filter only when it is applied", async () => {
  const { store } = await open()
  await reply(jobs(0, 5))
  await reply(jobs(5, 10))
  await reply(jobs(15, 85))
  await reply(jobs(200, 3))
  // Nothing has been asked for yet, so the last page isn't known and the "+" stands.
  expect(store.feedJobCountLabel).toBe("0+")
  await store.getJobFeed("job_feed")
  await store.getJobFeed("job_feed")
  await store.getMapJobs("job_map")
  await store.getMapJobs("job_map")
  // 5 + 10 + 85 jobs with one office each make 100 places, in the order of the feed.
  expect(store.filteredLocations).toHaveLength(100)
  expect(store.filteredLocations[99]).toMatchObject({ key: "o99", filtered: true, job: { key: "j99" } })

  await store.updateFilter()
  // The map asks for the 85 that are missing after offset 15, and its second call sends nothing.
  // The filtered feed starts again at 0 but with 10, since the small first page has been used up.
  expect(await feedRequests()).toEqual(["0+5", "5+10", "15+85", "0+10 with filter"])
  // Three jobs are fewer than the 10 asked for, which ends the feed and drops the "+". The 100
  // earlier jobs leave the feed but stay in the store, hence 103.
  expect([store.feedJobCountLabel, store.jobCount]).toEqual(["3", 103])
})

test("an unreadable job doesn't end the feed", async () => {
  const { store } = await open()
  // Ten entries arrive, of which nine can be read.
  await reply([jobDto("broken", { startDate: "soon" }), ...jobs(1, 9)])
  await reply(jobs(10, 2))
  await store.getJobFeed("job_feed", true)
  await store.getJobFeed("job_feed")
  // The offset counts what was received, not what could be read; with 9 instead of 10, the next
  // page would overlap the first.
  expect((await feedRequests()).at(-1)).toBe("10+10")
  expect(store.feedJobCountLabel).toBe("11")
})

test("an unreadable job costs no other one its place, and lists without places take none away", async () => {
  const { store } = await open()
  await reply([jobDto("a"), jobDto("b", { startDate: "soon" }), jobDto("c", { startDate: "2026-01-02" })])
  await store.getJobFeed("job_feed")
  // The place comes from the position in the reply, so "c" is third although "b" was dropped.
  expect(store.feedJobs.map(({ key, feedIndex }) => [key, feedIndex])).toEqual([
    ["a", 1],
    ["c", 3],
  ])
  expect(store.feedJobs[1]!.startDate.toISOString()).toBe("2026-01-02T00:00:00.000Z")

  await reply([jobDto("c", { title: "new" })], `${JOBS}/by-keys`)
  await store.getJobsByKeys(["c"], "job")
  // The new title shows that the record was taken over, while `setSelf` kept place 3.
  expect(store.jobByKey("c")).toMatchObject({ feedIndex: 3, title: "new", locationList: [] })
})

test("a gap among a job's offices costs neither the job nor its other offices", async () => {
  const { store } = await open()
  await reply([{ ...jobDto("a"), officeLocations: [officeDto("quay"), null, officeDto("lane")] }])
  await store.getJobFeed("job_feed")
  expect(store.jobByKey("a")?.locationList?.map(({ key }) => key)).toEqual(["quay", "lane"])
})

test("jobs are new since the last visit", async () => {
  const { rootStore, store } = await open()
  await reply([1000, 2000, 3000].map((startDate) => jobDto(`${startDate}`, { startDate })))
  await store.getJobFeed("job_feed")
  const { updateConfig } = rootStore.accountService.account!
  await updateConfig({ lastJobsVisitDate: null })
  // Without a last visit, all three count as new.
  expect(store.unglancedJobCount).toBe(3)
  await updateConfig({ lastJobsVisitDate: 2000 })
  // The job published at exactly 2000 no longer counts, which leaves the one from 3000.
  expect(store.unglancedJobCount).toBe(1)
})

test("a job's page brings its details and its company; one that is gone is no failure", async () => {
  const { store } = await open()
  expect(await store.getJob("turbine-summer")).toBe("done")
  const job = store.jobByKey("turbine-summer")!
  // `addJob` starts loading the company without waiting for it, so `getJob` can be done before the
  // company is there.
  await when(() => Boolean(job.details?.company), { timeout: 20_000 })
  // Loads the job once more through a list, to see that details and company outlast it.
  await store.getJobsByKeys(["turbine-summer"], "job")
  expect(job.details?.company?.key).toBe("nordljus-energi")
  expect(job.details).toMatchObject({
    contactDetails: { name: expect.any(String), email: { recordTargetId: "job_eml" }, socials: [] },
  })
  // The industry isn't part of the fallback metadata, so it must come from the loaded company.
  expect(job.loggermeta).toMatchObject({ job_has_original_url: true, company_industry: expect.any(String) })

  // The elements are evaluated in order: the status and the job are read after `getJob` has
  // finished.
  expect([await store.getJob("gone"), store.getJobStatus, store.jobByKey("gone")]).toEqual([
    "done",
    "done",
    undefined,
  ])
  // Unlike a job that isn't found, a refused request remains an error.
  await backend.control.replyWith({ method: "GET", path: `${JOBS}/broken`, status: 400 })
  expect(await store.getJob("broken")).toBe("error")
})

test("saving shows at once, tells the company, and is taken back when it fails", async () => {
  const { store } = await open()
  await store.getSavedJobs()
  await store.getJob("staircase")
  expect(store.savedJobs.map(({ key }) => key)).toEqual(["game-programmer"])
  // Clears the log, so that the interactions counted at the end stem from the two presses.
  await backend.control.forgetRequests()

  const job = store.jobByKey("staircase")!
  // Left pending on purpose: the next line looks at the list before the server's answer is
  // awaited.
  const press = job.toggleSaved()
  expect(store.savedJobs.map(({ key }) => key)).toEqual(["game-programmer", "staircase"])
  await press
  await backend.control.replyWith({ method: "PUT", path: `${JOBS}/unsave`, status: 400 })
  await job.toggleSaved()
  // The press set `saved` to false, and the refused request brought it back to true.
  expect(job.saved).toBe(true)
  expect((await backend.control.requests(`${JOBS}/staircase/interact`)).map(({ body }) => body)).toEqual([
    { action: "save" },
  ])
})

test("the carousel's jobs are recorded only while it is on screen", async () => {
  const { store } = await open()
  await store.getSavedJobs()
  const record = jest.spyOn(logger, "record").mockResolvedValue()
  // "unknown" refers to no job in the store; `viewableHomeFeedJobs` filters it out, so one record
  // is expected below.
  store.setViewableHomeFeedJobs(["game-programmer", "unknown"])
  store.recordHomeFeedImpressions()
  // The carousel starts as not viewable, and the action returns before it reaches the jobs.
  expect(record).not.toHaveBeenCalled()
  store.setJobAdsFeedModuleIsViewable(true)
  store.recordHomeFeedImpressions()
  expect(record.mock.calls).toMatchObject([
    [{ action: "view", element: "crd", target: "job", context: "hm_tb_hm_fd_job_crsl" }, false],
  ])
  record.mockRestore()
})
