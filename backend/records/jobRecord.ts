/*
 * Builds job records for one user, with the company's key replaced by a slim company and a flag
 * for saved jobs. The partial record is the full one with fields removed, so the two can't
 * disagree on a shared field.
 */
import type { JobDto, PartialJobDto } from "../../app/services/api/job/JobDto"
import type { State } from "../createState"
import { keysOf } from "../data/follows"
import type { Job } from "../data/jobs"
import { slimCompany } from "./companyRecord"

export const fullJob = (state: State, userKey: string, { companyKey, ...job }: Job) =>
  ({
    ...job,
    company: slimCompany(state.companies.find((company) => company.companyKey === companyKey)!),
    isSaved: keysOf(state.savedJobs, userKey).has(job.jobKey),
  }) satisfies JobDto

/** A job as lists have it. */
export const partialJob = (state: State, userKey: string, job: Job) => {
  // These names exist to be left out of the rest. A new field on a job will show up in lists
  // unless it is added here.
  const { description, endDate, originalJobUrl, qualifications, contactName, contactEmail, ...record } =
    fullJob(state, userKey, job)
  const { contactPhone, ...partial } = record
  return partial satisfies PartialJobDto
}
