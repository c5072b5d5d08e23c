/*
 * Loads one job by its key and returns it beside its office locations, which form a list of their
 * own.
 */
import { extractOfficeLocations } from "../company/extractOfficeLocations"
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import type { JobDto } from "./JobDto"
import { jobMapper } from "./jobMapper"

/** Fetches a job with everything that its page shows. */
export const getJob =
  ({ jobKey }: { jobKey: string }) =>
  async (client: HttpClient) => {
    const response = await client.get<JobDto>(`/v4/jobs/${pathSegment(jobKey)}`)
    // The label names the route with a placeholder, so the job's key isn't part of it.
    return readBody("GET v4/jobs/:jobKey", response, (dto) => ({
      job: jobMapper()(dto),
      officeLocations: extractOfficeLocations([dto]),
    }))
  }
