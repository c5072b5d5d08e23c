/*
 * Searches activities by a text and maps the hits as partial activities.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { type PartialActivityDto, partialActivityMapper } from "./partialActivityMapper"

export const searchActivities =
  ({ searchString }: { searchString: string }) =>
  async (client: HttpClient) => {
    // The text travels in the body of a POST, so unlike a key in a path it needs no pathSegment.
    const response = await client.post<PartialActivityDto[]>("/v5/search/activities", { searchString })
    return readBody("POST v5/search/activities", response, (dtos) => ({
      activities: listMapper(partialActivityMapper(), dtos),
    }))
  }
