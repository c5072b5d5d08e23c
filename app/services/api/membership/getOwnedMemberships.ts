import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import { membershipTypeListMapper } from "./membershipTypeListMapper"
import type { PartialMembershipTypeDto } from "./partialMembershipTypeMapper"

/** Fetches the membership types that the user is, was or will be a member of. */
export const getOwnedMemberships = async (client: HttpClient) => {
  const response = await client.get<PartialMembershipTypeDto[]>("/v4/membership-types/owned")
  return readBody("GET v4/membership-types/owned", response, (dtos) => membershipTypeListMapper(dtos))
}
