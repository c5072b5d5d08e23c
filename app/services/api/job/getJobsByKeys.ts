/*
 * Posts the wanted keys in the request body and hands the answer to readBody, where jobListMapper
 * turns it into jobs and their office locations.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import type { PartialJobDto } from "./JobDto"
import { jobListMapper } from "./jobListMapper"

export const getJobsByKeys =
  ({ jobKeys }: { jobKeys: string[] }) =>
  async (client: HttpClient) => {
    const response = await client.post<PartialJobDto[]>("/v4/jobs/by-keys", { jobKeys })
    return readBody("GET v4/jobs/by-keys", response, jobListMapper)
  }
