import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"

export const unfollowDepartments = (departmentKeys: string[]) => async (client: HttpClient) => {
  const response = await client.delete("/v3/departments/follow", { departmentKeys })
  return response.ok ? { kind: "ok" as const } : getApiProblem(response)
}
