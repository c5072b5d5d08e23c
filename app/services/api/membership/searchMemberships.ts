/*
 * Sends a search text to the server and maps the membership types that come back.
 */
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import { membershipTypeListMapper } from "./membershipTypeListMapper"
import type { PartialMembershipTypeDto } from "./partialMembershipTypeMapper"

export const searchMemberships =
  ({ searchString }: { searchString: string }) =>
  async (client: HttpClient) => {
    const response = await client.post<PartialMembershipTypeDto[]>("/v4/search/membership-types", {
      searchString,
    })
    // The arrow hands on the records alone, so no further argument can reach
    // `membershipTypeListMapper`.
    return readBody("POST v4/search/membership-types", response, (dtos) => membershipTypeListMapper(dtos))
  }
