/** @jest-environment node */
import type { EmploymentType } from "@/services/api/career-filter/employmentTypes"
import { INDUSTRY_KEYS } from "@/services/api/career-filter/industryKeys"

import { setUpBackendStores } from "../helpers/setUpBackendStores"
import { careerFilterForm } from "./careerFilterForm.fixture"

// Jest hoists this call above the imports, so the stores below already load with the fixture in
// place of the real identity provider.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const FILTER = "/student-app/v4/career/filter"
const FEED = "/student-app/v4/jobs/by-filter"
/**
 * Differs from a fully ticked form in the work models alone, so a single "onsite" in a request or
 * in the model shows that this choice got there.
 */
const onsiteOnly = careerFilterForm({ workModels: { onsite: true, hybrid: false, remote: false } })

const backend = setUpBackendStores()

/**
 * The categories come before the filter because they bring the perk catalogue. Without it
 * `setFilter` leaves perks out and `updateDto` returns the stored keys unfiltered.
 */
const open = async () => {
  const rootStore = await backend.signIn("ada@kivo.test")
  await rootStore.getCategories()
  await rootStore.careerFilter.getFilter()
  return { rootStore, filter: rootStore.careerFilter }
}

test("a filter with everything ticked narrows nothing; an empty list does", async () => {
  const { rootStore, filter } = await open()
  expect(filter.key).toBeDefined()
  expect([filter.hasSelections, filter.dirtyFieldLabels]).toEqual([false, []])

  const perkKeys = Object.fromEntries(rootStore.perkStore.perkKeys.map((key) => [key, key === "fika"]))
  filter.setFilter(
    careerFilterForm({
      areas: [[{ latitude: 59, longitude: 17 }]],
      employmentTypes: {} as Record<EmploymentType, boolean>,
      workModels: { onsite: true, hybrid: false, remote: true },
      perkKeys,
    }),
  )
  // Labels come in the fixed order of the view. No employment type is ticked, which still narrows
  // and so counts as 0. Industries and employee counts are complete and get no label. The space
  // before "On site" is part of the label.
  expect(filter.dirtyFieldLabels).toEqual([
    "Search areas: 1",
    "Type of positions: 0",
    " On site, Remote",
    "Perks: 1",
  ])
})

test("what this version doesn't know is left out; without a catalogue, perks go back as they came", async () => {
  const body = {
    userCareerFilterKey: "filter",
    areas: null,
    employeeCounts: ["11-50", "a million"],
    employmentTypes: [],
    industries: ["music", "alchemy"],
    perkKeys: ["fika", "unheard-of"],
    workModels: ["remote"],
  }
  // Twice, because the filter is loaded once in each of the two sessions below.
  await backend.control.replyWith({ method: "GET", path: FILTER, body, times: 2 })
  const { filter } = await open()
  expect(filter.updateDto).toEqual({
    ...{ areas: null, employeeCounts: ["11-50"], employmentTypes: [], workModels: ["remote"] },
    ...{ industries: ["music"], perkKeys: ["fika"] },
  })

  // This session skips `getCategories`, so the perk catalogue stays empty.
  const { careerFilter, perkStore } = await backend.signIn("ada@kivo.test")
  await careerFilter.getFilter()
  careerFilter.setFilter(careerFilterForm())
  // Zero selected perks out of a catalogue of zero is not fewer, so perks don't count as narrowed.
  expect([perkStore.hasPerks, careerFilter.selectedPerks]).toEqual([false, false])
  // The form has no perks ticked, yet both keys survive: without a catalogue, `setFilter` drops
  // the form's perks and the DTO takes the map's own keys, even "unheard-of", which resolves to
  // nothing.
  expect(careerFilter.updateDto).toMatchObject({
    perkKeys: ["fika", "unheard-of"],
    industries: expect.arrayContaining([...INDUSTRY_KEYS]),
  })
})

test("a choice that the server refuses gives way to the one before", async () => {
  const { rootStore, filter } = await open()
  filter.setFilter(onsiteOnly)
  await rootStore.jobStore.updateFilter()
  expect(rootStore.jobStore.feedJobs.every(({ workModel }) => workModel === "onsite")).toBe(true)

  // The first choice has been accepted by now, so it is what a refusal of the second must bring
  // back.
  await backend.control.replyWith({ method: "POST", path: FEED, status: 400 })
  filter.setFilter(careerFilterForm({ workModels: { onsite: false, hybrid: false, remote: true } }))
  expect(filter.dirtyFieldLabels).toContain(" Remote")
  await rootStore.jobStore.updateFilter()
  expect([rootStore.jobStore.getJobFeedStatus, filter.workModels]).toMatchObject(["error", ["onsite"]])
  expect(filter.isRefused).toBe(true)
  // A new choice clears the refusal at once, before any request has gone out.
  filter.setFilter(onsiteOnly)
  expect(filter.isRefused).toBe(false)
})

// In both cases the client has no answer, so it can't tell whether the server has the choice. It
// is postponed rather than taken back, unlike after a 400.
test.each([
  ["never arrives", { drop: true }],
  ["loses its answer", { lose: true }],
])("a choice whose request %s stays, and goes out with the next load of either feed", async (_, failure) => {
  const { rootStore, filter } = await open()
  const { companyStore, jobStore } = rootStore
  await backend.control.replyWith({ method: "POST", path: FEED, times: 9, ...failure })
  filter.setFilter(onsiteOnly)
  await jobStore.updateFilter()
  // While the choice is still open, a loaded filter may only bring its key; its fields must not
  // overwrite the work models.
  await filter.getFilter()
  expect([jobStore.getJobFeedStatus, filter.workModels]).toMatchObject(["error", ["onsite"]])
  expect(filter.isRefused).toBe(false)

  await backend.control.forgetRequests()
  // The first load starts at offset 0 and takes the unsent choice along. By the second the choice
  // is settled, so its body is null.
  await companyStore.getCompanyFeed("", true)
  await companyStore.getCompanyFeed("", true)
  const requests = await backend.control.requests("/student-app/v4/companies/by-filter")
  expect(requests.map(({ body }) => body)).toMatchObject([{ workModels: ["onsite"] }, null])
  await filter.getFilter()
  expect(filter.workModels).toMatchObject(["onsite"])
})

test("a choice still goes out when the feed is started over right after it, and only once", async () => {
  const { rootStore, filter } = await open()
  filter.setFilter(onsiteOnly)
  // Both calls restart the feed before either load gets its turn. The first load finds itself
  // outdated and sends nothing, so the second one carries the choice. Hence two requests in all,
  // counting the plain refresh below, and not three.
  await Promise.all([rootStore.jobStore.updateFilter(), rootStore.jobStore.getJobFeed("", true)])
  await rootStore.jobStore.getJobFeed("", true)
  const requests = await backend.control.requests(FEED)
  expect(requests.map(({ body }) => body)).toMatchObject([{ workModels: ["onsite"] }, null])
})

test("a filter that was asked for before a choice doesn't undo it", async () => {
  const { rootStore, filter } = await open()
  // The delayed reply holds the fields from before the choice under a new key. Finding "slow" next
  // to "onsite" proves that the reply did arrive and that its work models were passed over.
  await backend.control.replyWith({
    ...{ method: "GET", path: FILTER, delayMs: 500 },
    body: { ...filter.updateDto, userCareerFilterKey: "slow" },
  })
  const load = filter.getFilter()
  filter.setFilter(onsiteOnly)
  await Promise.all([load, rootStore.jobStore.updateFilter()])
  expect([filter.key, filter.workModels]).toMatchObject(["slow", ["onsite"]])
})

test.each([
  ["", false],
  [", also when the feed is started over right after it", true],
])("the other feed waits for a slow server to have the new filter%s", async (_, isStartedOver) => {
  const { rootStore, filter } = await open()
  const companies = { method: "POST", path: "/student-app/v4/companies/by-filter" }
  await backend.control.replyWith({ ...companies, body: [], delayMs: 1500 })
  filter.setFilter(onsiteOnly)
  let isAnswered = false
  const { getCompanyFeed, updateFilter } = rootStore.companyStore
  // Without the second start, `Promise.all` just gets `false`, which it passes through.
  const update = Promise.all([updateFilter(), isStartedOver && getCompanyFeed("", true)]).then(
    () => (isAnswered = true),
  )
  // Gives the company load time to take the choice along. If the jobs came first, they would find
  // it unsent and carry it themselves, and there would be nothing to wait for.
  await new Promise((resolve) => setTimeout(resolve, 25))
  const jobs = rootStore.jobStore.getJobFeed("job_feed", true)
  // Long enough for a job request to slip out if nothing held it back, yet far below the 1500 ms
  // of the company reply.
  await new Promise((resolve) => setTimeout(resolve, 75))
  expect([isAnswered, await backend.control.requests(FEED)]).toEqual([false, []])
  await Promise.all([update, jobs])
  expect(await backend.control.requests(FEED)).toHaveLength(1)
})

test("a feed waits for a slow server to have the student's new subject areas", async () => {
  const { rootStore } = await open()
  await backend.control.replyWith({ method: "PATCH", path: "/student-app/v5/account", delayMs: 1500 })
  const workspace = rootStore.accountService.account!.studentAppWorkspace!
  // Not awaited: the feed has to be asked for while the update is still pending.
  void workspace.update({ subjectAreas: { music: true } })
  const jobs = rootStore.jobStore.getJobFeed("job_feed", true)
  await new Promise((resolve) => setTimeout(resolve, 75))
  const requests = await backend.control.requests(FEED)
  expect([workspace.updateStatus, requests]).toEqual(["pending", []])
  // The array is evaluated from left to right, so the status is read only after the jobs have
  // loaded.
  expect([await jobs, workspace.updateStatus]).toEqual(["done", "done"])
})
