import { departmentMapper } from "../department/departmentMapper"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { type MembershipTypeDto, membershipTypeMapper } from "./membershipTypeMapper"
import { partialMembershipTypeMapper } from "./partialMembershipTypeMapper"

/** Fetches a membership type in full, with the department and the membership types that it refers to. */
export const getMembershipType = (membershipTypeKey: string) => async (client: HttpClient) => {
  const path = `/v4/membership-types/${pathSegment(membershipTypeKey)}`
  const response = await client.get<MembershipTypeDto>(path)
  return readBody("GET v4/membership-types/:membershipTypeKey", response, (dto) => ({
    /** Null for a type that the app doesn't support. */
    membershipType: membershipTypeMapper(dto),
    departments: listMapper(departmentMapper, [dto.department]),
    requiredMembershipTypes: listMapper(
      partialMembershipTypeMapper(),
      dto.requiredMembershipTypes?.membershipTypes ?? [],
    ),
  }))
}
