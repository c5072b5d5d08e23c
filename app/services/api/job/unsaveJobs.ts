/*
 * Sends all the keys in one PUT and leaves the response to readOutcome.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export const unsaveJobs = (jobKeys: string[]) => async (client: HttpClient) =>
  readOutcome(await client.put("/v4/jobs/unsave", { jobKeys }))
