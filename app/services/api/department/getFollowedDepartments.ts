import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { guarded } from "../readBody"
import { type PartialDepartmentDto, partialDepartmentMapper } from "./partialDepartmentMapper"

export const getFollowedDepartments = async (client: HttpClient) => {
  const response = await client.get<PartialDepartmentDto[]>("/v3/departments/followed")
  if (!response.ok) return getApiProblem(response)

  return guarded("GET v3/departments/followed", response, (dtos) => ({
    departments: listMapper(partialDepartmentMapper, dtos),
  }))
}
