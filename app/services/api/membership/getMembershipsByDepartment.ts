/*
 * Fetches the membership types of one department and ties them to it by the key that the caller
 * gave, not by one read from the records.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import type { PartialMembershipTypeDto } from "./partialMembershipTypeMapper"
import { partialMembershipTypeWithDepartmentMapper } from "./partialMembershipTypeWithDepartmentMapper"

export const getMembershipsByDepartment = (departmentKey: string) => async (client: HttpClient) => {
  const path = `/v4/membership-types/by-department/${pathSegment(departmentKey)}`
  const response = await client.get<PartialMembershipTypeDto[]>(path)
  // The mapper gives null for a type of an unsupported source, and listMapper leaves that out, so
  // the list may be shorter than the answer.
  return readBody("GET v4/membership-types/by-department/:departmentKey", response, (dtos) => ({
    membershipTypes: listMapper(partialMembershipTypeWithDepartmentMapper(departmentKey), dtos),
  }))
}
