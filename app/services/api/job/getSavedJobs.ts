/*
 * Fetches the saved jobs without parameters and maps them, with their offices, through the mapper
 * that getJobsByKeys uses.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import type { PartialJobDto } from "./JobDto"
import { jobListMapper } from "./jobListMapper"

export const getSavedJobs = async (client: HttpClient) => {
  const response = await client.get<PartialJobDto[]>("/v4/jobs/saved")
  return readBody("GET v4/jobs/saved", response, jobListMapper)
}
