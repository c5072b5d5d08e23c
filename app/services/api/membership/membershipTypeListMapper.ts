import { uniqueElementsByKey } from "@/utils/uniqueElementsByKey"

import { partialDepartmentMapper } from "../department/partialDepartmentMapper"
import { listMapper } from "../listMapper"
import { type PartialMembershipTypeDto, partialMembershipTypeMapper } from "./partialMembershipTypeMapper"

/** The departments that come with the applications of a list. */
const extractAndMapPartialDepartments = (dtos: PartialMembershipTypeDto[]) => {
  const departments = listMapper((dto) => dto.application?.department, dtos)
  return listMapper(partialDepartmentMapper, uniqueElementsByKey(departments, "departmentKey"))
}

/** Maps a list of membership types, with the departments that they refer to. */
export const membershipTypeListMapper = (dtos: PartialMembershipTypeDto[], listKind?: "feed") => ({
  membershipTypes: listMapper(partialMembershipTypeMapper(listKind), dtos),
  departments: extractAndMapPartialDepartments(dtos),
})
