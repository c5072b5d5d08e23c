import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import { membershipTypeListMapper } from "./membershipTypeListMapper"
import type { PartialMembershipTypeDto } from "./partialMembershipTypeMapper"

/** Fetches the membership types that the user has applied for or is invited to. */
export const getMembershipApplications = async (client: HttpClient) => {
  const response = await client.get<PartialMembershipTypeDto[]>("/v4/membership-types/applications")
  return readBody("GET v4/membership-types/applications", response, (dtos) => membershipTypeListMapper(dtos))
}
