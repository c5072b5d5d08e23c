/*
 * Fetches the student's saved activities and maps them as partial activities.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { type PartialActivityDto, partialActivityMapper } from "./partialActivityMapper"

/**
 * There is no argument to bind, so this is the request function itself: pass it on without calling
 * it first.
 */
export const getSavedActivities = async (client: HttpClient) => {
  const response = await client.get<PartialActivityDto[]>("/v5/activities/saved")
  return readBody("GET v5/activities/saved", response, (dtos) => ({
    activities: listMapper(partialActivityMapper(), dtos),
  }))
}
