/*
 * Runs the company and job stores of a whole root store against a fake environment, whose
 * responders decide how each request ends. The first table holds replies back to see who waits for
 * whom; the second fails a restart to see which jobs remain, then lets the map load mend the list.
 */
import { jobDto } from "@/services/api/job/jobDto.fixture"

import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"
import { careerFilterForm } from "./careerFilterForm.fixture"

const COMPANIES = "post /v4/companies/by-filter"
const JOBS = "post /v4/jobs/by-filter"

/**
 * A timer fires after the promise callbacks already queued, so the stores have gone as far as they
 * can without a reply.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0))

const open = () => {
  const { environment, requests, responders } = fakeEnvironment()
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  return { rootStore, requests, responders }
}

test.each<[string, (rootStore: RootStore) => unknown]>([
  ["the map", ({ companyStore }) => companyStore.getMapCompanies("comp_map")],
  ["a refresh", ({ companyStore }) => companyStore.getCompanyFeed("comp_feed", true)],
])("jobs wait for %s that takes a filter along whose first request has failed", async (_, load) => {
  const { rootStore, requests, responders } = open()
  const [failing, succeeding] = [heldReply(), heldReply()]
  const bodies: unknown[] = []
  responders[COMPANIES] = (body) => {
    bodies.push(body)
    // The body is pushed first, so a length of 1 means the first request.
    return (bodies.length === 1 ? failing : succeeding).responder()
  }
  responders[JOBS] = () => ({ data: [] })

  rootStore.careerFilter.setFilter(
    careerFilterForm({ workModels: { onsite: true, hybrid: false, remote: false } }),
  )
  void rootStore.companyStore.updateFilter()
  await settle()
  void load(rootStore)
  await settle()
  // The failure postpones the choice, and the load queued behind it sends the same choice again.
  failing.send({ status: 500 })
  await settle()
  expect(bodies).toMatchObject([{ workModels: ["onsite"] }, { workModels: ["onsite"] }])

  const jobs = rootStore.jobStore.getJobFeed("job_feed", true)
  await settle()
  expect(requests).not.toContain(JOBS)
  succeeding.send({ data: [] })
  await jobs
  expect(requests.filter((request) => request === JOBS)).toHaveLength(1)
})

type JobStore = RootStore["jobStore"]
/**
 * With the flag set, `getJobFeed` refreshes by default and treats the jobs it holds as unsuitable,
 * which an explicit refresh alone does not.
 */
const refreshOutdated = (store: JobStore) => {
  store.setShouldRefreshFeed(true)
  return store.getJobFeed("job_feed")
}

// The last number is how many jobs outlive the failure: 0 if they suited an older state, 1 if they
// still count, as after a refused choice.
test.each<[string, number, (store: JobStore) => Promise<unknown>, number]>([
  ["a new choice that fails to arrive", 500, (store) => store.updateFilter(), 0],
  ["a choice that the server refuses", 400, (store) => store.updateFilter(), 1],
  ["a feed that another tab has outdated", 500, refreshOutdated, 0],
  ["a refresh that changes no choice", 500, (store) => store.getJobFeed("job_feed", true), 1],
])("after %s (%i), only what still suits the student stands", async (_, status, load, count) => {
  const { rootStore, responders } = open()
  const { jobStore } = rootStore
  responders[JOBS] = () => ({ data: [jobDto("clerk")] })
  await jobStore.getJobFeed("job_feed", true)

  responders[JOBS] = () => ({ status })
  await load(jobStore)
  expect([jobStore.getJobFeedStatus, jobStore.feedJobCount]).toEqual(["error", count])

  responders[JOBS] = () => ({ data: [jobDto("clerk"), jobDto("cook")] })
  // Starting at offset 0, the map's page replaces the feed, so there are 2 jobs and not 3. Its
  // success also clears the list's error.
  await jobStore.getMapJobs("job_map")
  expect([jobStore.getJobFeedStatus, jobStore.feedJobCount]).toEqual(["done", 2])
})
