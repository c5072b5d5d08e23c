import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { type PartialActivityDto, partialActivityMapper } from "./partialActivityMapper"

/** Either what follows an activity, or what starts and ends after given times. */
export type CalendarQuery = { limit: number } & (
  { lastActivity: string } | { leastStartDate: number; leastEndDate: number }
)

export const getCalendarFeed = (query: CalendarQuery) => async (client: HttpClient) => {
  const response = await client.get<PartialActivityDto[]>("/v5/activity-calendar", query)
  return readBody("GET v5/activity-calendar", response, (dtos) => ({
    activities: listMapper(partialActivityMapper("calendar"), dtos),
    /** Those that can't be read count as well: the page was full with them. */
    receivedCount: dtos.length,
    /** Where the next page begins. */
    lastActivityKey: dtos.flatMap((dto) => dto?.activityKey || []).at(-1),
  }))
}
