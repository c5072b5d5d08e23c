/*
 * Loads a page of one company's jobs, where offset and limit travel apart from the path;
 * jobListMapper splits the answer into jobs and office locations.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import type { PartialJobDto } from "./JobDto"
import { jobListMapper } from "./jobListMapper"

type Params = { companyKey: string; offset: number; limit: number }

export const getJobsByCompany =
  ({ companyKey, ...page }: Params) =>
  async (client: HttpClient) => {
    const response = await client.get<PartialJobDto[]>(`v5/companies/${pathSegment(companyKey)}/jobs`, page)
    return readBody("GET v5/companies/:companyKey/jobs", response, jobListMapper)
  }
