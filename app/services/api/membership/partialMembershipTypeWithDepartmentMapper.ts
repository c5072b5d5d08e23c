import { type PartialMembershipTypeDto, partialMembershipTypeMapper } from "./partialMembershipTypeMapper"

/** Maps the membership types of a department whose full record the store has or will have. */
export const partialMembershipTypeWithDepartmentMapper =
  (departmentKey: string) => (dto: PartialMembershipTypeDto) => {
    const membershipType = partialMembershipTypeMapper()(dto)
    return membershipType && { ...membershipType, department: departmentKey }
  }
