import type { HttpClient } from "../HttpClient"
import { nullableDateMapper } from "../nullableDateMapper"
import { readBody } from "../readBody"
import { type FeedItemDto, feedReducer } from "./feedReducer"

/** The item types that the app can show, each with the version that it reads. */
export type GetFeedDto = Record<string, "v5">

type FeedDto = { outdatedAt: string | number; items: FeedItemDto[] }

type GetFeedParams = { offset: number; limit: number; getFeedDto: GetFeedDto }

export const getFeed =
  ({ getFeedDto, ...params }: GetFeedParams) =>
  async (client: HttpClient) => {
    const response = await client.post<FeedDto>("/v5/feed", getFeedDto, { params })
    return readBody("POST v5/feed", response, (dto) => {
      const outdatedAt = nullableDateMapper(dto.outdatedAt)
      if (outdatedAt !== null && outdatedAt < Date.now()) return { outdated: true as const, outdatedAt }
      // Items that can't be read count as well: the page was full with them.
      return { outdated: false as const, outdatedAt, receivedCount: dto.items.length, ...feedReducer(dto) }
    })
  }
