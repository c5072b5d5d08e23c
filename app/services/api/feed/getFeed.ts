import { type CompanyAdDto, companyAdMapper } from "../company-ad/companyAdMapper"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { nullableDateMapper } from "../nullableDateMapper"
import { readBody } from "../readBody"

/** The item types that the app can show, each with the version that it reads. */
export type GetFeedDto = Record<string, "v5">

type FeedItemDto = { type: string; data: unknown }
type FeedDto = { outdatedAt: string | number; items: FeedItemDto[] }

type GetFeedParams = { offset: number; limit: number; getFeedDto: GetFeedDto }

export const getFeed =
  ({ getFeedDto, ...params }: GetFeedParams) =>
  async (client: HttpClient) => {
    const response = await client.post<FeedDto>("/v5/feed", getFeedDto, { params })
    return readBody("POST v5/feed", response, (dto) => {
      const outdatedAt = nullableDateMapper(dto.outdatedAt)
      const outdated = outdatedAt !== null && outdatedAt < Date.now()
      const items = outdated ? [] : dto.items.filter(({ type }) => type in getFeedDto)
      const ads = items.filter(({ type }) => type === "company_ad").map(({ data }) => data as CompanyAdDto)
      return { outdated, outdatedAt, items, companyAds: listMapper(companyAdMapper("feed"), ads) }
    })
  }
