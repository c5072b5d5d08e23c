import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { hasNodeKey } from "../zyr-node/hasNodeKey"
import { ownBranchMapper } from "../zyr-node/ownBranchMapper"
import type { ZyrNodeDto } from "../zyr-node/zyrNodeMapper"
import { type DepartmentDto, departmentMapper } from "./departmentMapper"
import { departmentPlace } from "./partialDepartmentMapper"

type DepartmentWithBranchDto = DepartmentDto & {
  orgNodeKey: string
  orgNodeBranch?: (ZyrNodeDto | null)[] | null
}

/** Gives nothing where the branch is empty: without what lies above it, a department's place would count as a country. */
const branchMapper = (dto: DepartmentWithBranchDto) => {
  const place = { ...departmentPlace(dto), orgNodeKey: dto.orgNodeKey }
  const branch = dto.orgNodeBranch ?? []
  return hasNodeKey(place) && branch.length > 0 ? ownBranchMapper(branch, place) : null
}

/** Fetches a department, and the branch of the organisation tree that it belongs to. */
export const getDepartment = (key: string) => async (client: HttpClient) => {
  const response = await client.get<DepartmentWithBranchDto>(`/v3/departments/department/${pathSegment(key)}`)
  return readBody("GET v3/departments/department/:departmentKey", response, (dto) => ({
    department: departmentMapper(dto),
    departmentCountryNode: branchMapper(dto),
  }))
}
