/*
 * Serves jobs as lists and one by one, and keeps what a user saved. The lists are picked from
 * `state.jobs` and keep its order, then `partialJob` shapes them for the user who asks. The last
 * career filter of a user is remembered in `state.careerFilters`, and the saved keys are in
 * `state.savedJobs`.
 */
import type { FastifyInstance } from "fastify"

import type { CareerFilterDto } from "../../app/services/api/career-filter/CareerFilterDto"
import { jobSuitsFilter, openCareerFilter } from "../data/careerFilters"
import { keysOf } from "../data/follows"
import type { Job } from "../data/jobs"
import { fullJob, partialJob } from "../records/jobRecord"
import { notFound } from "../server/ApiError"
import { page, type PageQuery } from "../server/paging"
import { list, object, oneOf, text } from "../server/schemas"

type Key = { Params: { jobKey: string } }
type Keys = { Body: { jobKeys: string[] } }

const keysSchema = { schema: { body: object({ jobKeys: list(text) }) } }

export const jobRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const jobByKey = (key: string) => {
    const job = state.jobs.find(({ jobKey }) => jobKey === key)
    if (!job) throw notFound("Job")
    return job
  }
  // Takes the filter first so that the result can be handed to `filter`. A job's company has to
  // exist in `state.companies`; the `!` relies on it.
  const suits = (filter: CareerFilterDto) => (job: Job) => {
    const company = state.companies.find(({ companyKey }) => companyKey === job.companyKey)!
    return jobSuitsFilter(job, company, filter)
  }
  const savedKeys = (userKey: string) => keysOf(state.savedJobs, userKey)

  app.post<{ Querystring: PageQuery; Body: CareerFilterDto | undefined }>(
    "/v4/jobs/by-filter",
    async ({ query, body, uid }) => {
      // A new filter replaces the remembered one: fields it leaves out fall back to the open
      // filter, not to their former values. A request without a body uses what was remembered, or
      // the open filter if there is nothing.
      if (body) state.careerFilters.set(uid, { ...openCareerFilter, ...body })
      const jobs = state.jobs.filter(suits(state.careerFilters.get(uid) ?? openCareerFilter))
      return page(jobs, query).map((job) => partialJob(state, uid, job))
    },
  )

  // Unknown keys are passed over without an error, and a repeated key gives its job once.
  app.post<Keys>("/v4/jobs/by-keys", keysSchema, async ({ body, uid }) =>
    state.jobs
      .filter(({ jobKey }) => body.jobKeys.includes(jobKey))
      .map((job) => partialJob(state, uid, job)),
  )

  app.get<{ Params: { companyKey: string }; Querystring: PageQuery }>(
    "/v5/companies/:companyKey/jobs",
    async ({ params, query, uid }) => {
      const jobs = state.jobs.filter(({ companyKey }) => companyKey === params.companyKey)
      return page(jobs, query).map((job) => partialJob(state, uid, job))
    },
  )

  app.get("/v4/jobs/saved", async ({ uid }) =>
    state.jobs.filter(({ jobKey }) => savedKeys(uid).has(jobKey)).map((job) => partialJob(state, uid, job)),
  )

  // Fastify prefers a fixed path to one with a parameter, so `/v4/jobs/saved` doesn't end up here.
  app.get<Key>("/v4/jobs/:jobKey", async ({ params, uid }) => fullJob(state, uid, jobByKey(params.jobKey)))

  app.put<Keys>("/v4/jobs/save", keysSchema, async ({ body, uid }) => {
    // Looks up the whole list before saving, so an unknown key fails the request with nothing
    // saved.
    body.jobKeys.map(jobByKey).forEach(({ jobKey }) => savedKeys(uid).add(jobKey))
    return {}
  })
  app.put<Keys>("/v4/jobs/unsave", keysSchema, async ({ body, uid }) => {
    // No lookup here: removing a key that isn't saved, or that has no job, changes nothing.
    body.jobKeys.forEach((jobKey) => savedKeys(uid).delete(jobKey))
    return {}
  })

  app.post<Key>(
    "/v4/jobs/:jobKey/interact",
    { schema: { body: object({ action: oneOf("click", "save", "visit_url", "visit_mailto") }) } },
    async ({ params }) => {
      // Called for its "not found" alone. The action is not recorded, so "save" here doesn't save
      // the job.
      jobByKey(params.jobKey)
      return {}
    },
  )
}
