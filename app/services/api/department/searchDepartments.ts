/*
 * Sends the search text in the body of a POST and maps the departments found just as
 * getFollowedDepartments does, so that both give the same shape.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { type PartialDepartmentDto, partialDepartmentMapper } from "./partialDepartmentMapper"

export const searchDepartments =
  ({ searchString }: { searchString: string }) =>
  async (client: HttpClient) => {
    const response = await client.post<PartialDepartmentDto[]>("/v4/search/departments", { searchString })
    return readBody("POST v4/search/departments", response, (dtos) => ({
      departments: listMapper(partialDepartmentMapper, dtos),
    }))
  }
