/*
 * Posts the page's offset and limit as parameters and the optional filter as the body, then splits
 * the answer into jobs and office locations.
 */
import type { CareerFilterDto } from "../career-filter/CareerFilterDto"
import { extractOfficeLocations } from "../company/extractOfficeLocations"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import type { PartialJobDto } from "./JobDto"
import { partialJobMapper } from "./jobMapper"

type Page = { offset: number; limit: number; updateCareerFilterDto?: CareerFilterDto }

/** Fetches a page of the job feed. The server keeps a filter that is sent along. */
export const getJobsByFilter =
  ({ updateCareerFilterDto, ...params }: Page) =>
  async (client: HttpClient) => {
    const response = await client.post<PartialJobDto[]>("/v4/jobs/by-filter", updateCareerFilterDto, {
      params,
    })
    // receivedCount is the raw length, taken before listMapper leaves out jobs that it can't read,
    // so it can exceed the number of jobs. The job mapper is given offset + 1, which is 21 for a
    // page that starts at offset 20.
    return readBody("GET v4/jobs/by-filter", response, (dtos) => ({
      receivedCount: dtos.length,
      jobs: listMapper(partialJobMapper(params.offset + 1), dtos),
      officeLocations: extractOfficeLocations(dtos, true),
    }))
  }
