/*
 * Saves an activity with a POST that has no body; unsaveActivity deletes the same path.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

export const saveActivity = (key: string) => async (client: HttpClient) =>
  readOutcome(await client.post(`/v3/activities/activity/${pathSegment(key)}/save`))
