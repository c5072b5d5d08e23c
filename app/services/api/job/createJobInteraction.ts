/*
 * Posts one interaction with a job, whose key goes through pathSegment into the path; with "jobs"
 * in that path, the request is held back under heavy load.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

export type JobInteraction = "click" | "save" | "visit_url" | "visit_mailto"

type Params = { jobKey: string; createUserInteractWithJobDto: { action: JobInteraction } }

/** Tells the company what students do with its job. */
export const createJobInteraction =
  ({ jobKey, createUserInteractWithJobDto }: Params) =>
  async (client: HttpClient) =>
    readOutcome(await client.post(`/v4/jobs/${pathSegment(jobKey)}/interact`, createUserInteractWithJobDto))
