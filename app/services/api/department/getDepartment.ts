import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { zyrNodeBranchMapper } from "../zyr-node/zyrNodeBranchMapper"
import type { ZyrNodeDto } from "../zyr-node/zyrNodeMapper"
import { type DepartmentDto, departmentMapper } from "./departmentMapper"

type DepartmentWithBranchDto = DepartmentDto & { orgNodeKey: string; orgNodeBranch: (ZyrNodeDto | null)[] }

/** Fetches a department, and the branch of the organisation tree that it belongs to. */
export const getDepartment = (key: string) => async (client: HttpClient) => {
  const response = await client.get<DepartmentWithBranchDto>(`/v3/departments/department/${pathSegment(key)}`)
  return readBody("GET v3/departments/department/:departmentKey", response, (dto) => ({
    department: departmentMapper(dto),
    departmentCountryNode: zyrNodeBranchMapper(dto.orgNodeBranch, dto.orgNodeKey),
  }))
}
