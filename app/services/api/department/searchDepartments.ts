import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { guarded } from "../readBody"
import { type PartialDepartmentDto, partialDepartmentMapper } from "./partialDepartmentMapper"

export const searchDepartments =
  ({ searchString }: { searchString: string }) =>
  async (client: HttpClient) => {
    const response = await client.post<PartialDepartmentDto[]>("/v4/search/departments", { searchString })
    if (!response.ok) return getApiProblem(response)

    return guarded("POST v4/search/departments", response, (dtos) => ({
      departments: listMapper(partialDepartmentMapper, dtos),
    }))
  }
