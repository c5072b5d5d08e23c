/*
 * Fetches one page of the feed, at most `limit` types from `offset` on, and maps it as a feed
 * list, which sets isFeedItem on its types.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import { membershipTypeListMapper } from "./membershipTypeListMapper"
import type { PartialMembershipTypeDto } from "./partialMembershipTypeMapper"

type Page = { offset: number; limit: number }

export const getMembershipFeed =
  ({ offset, limit }: Page) =>
  async (client: HttpClient) => {
    const response = await client.get<PartialMembershipTypeDto[]>("/v4/membership-types/feed", {
      offset,
      limit,
    })
    // membershipTypes can be shorter than dtos, so its length can't tell how far the server got.
    return readBody("GET v4/membership-types/feed", response, (dtos) => ({
      ...membershipTypeListMapper(dtos, "feed"),
      /** With those that the app leaves out: the server counts them too. */
      receivedCount: dtos.length,
    }))
  }
