/*
 * Fetches the followed departments in the form that lists have. Each is mapped by itself, and a
 * node that can't be read doesn't cost its department.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { type PartialDepartmentDto, partialDepartmentMapper } from "./partialDepartmentMapper"

export const getFollowedDepartments = async (client: HttpClient) => {
  const response = await client.get<PartialDepartmentDto[]>("/v3/departments/followed")
  return readBody("GET v3/departments/followed", response, (dtos) => ({
    departments: listMapper(partialDepartmentMapper, dtos),
  }))
}
