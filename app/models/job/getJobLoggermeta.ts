import type { RecordMetadata } from "@/utils/logger/event-record/EventRecordModel"

import type { JobSnapshot } from "./JobModel"

/** What event records tell of a job, also of one that no store holds yet. */
export const getJobLoggermeta = (
  job: JobSnapshot,
  companyMeta: RecordMetadata = { company_key: job.companyKey, company_name: job.companyName },
): RecordMetadata => {
  const { details } = job
  return {
    job_employment_type: job.employmentType,
    job_is_filtered: Boolean(job.feedIndex),
    job_key: job.key,
    job_start_date: Number(job.startDate),
    job_title: job.title,
    ...(details && {
      job_end_date: Number(details.endDate),
      job_has_original_url: Boolean(details.originalJobUrl),
      job_qualification_count: details.qualifications?.length ?? 0,
    }),
    ...companyMeta,
  }
}
