/*
 * Takes back what saveActivity does, with a DELETE on the same path.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

export const unsaveActivity = (key: string) => async (client: HttpClient) =>
  readOutcome(await client.delete(`/v3/activities/activity/${pathSegment(key)}/save`))
