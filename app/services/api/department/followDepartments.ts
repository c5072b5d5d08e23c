import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"

export const followDepartments = (departmentKeys: string[]) => async (client: HttpClient) => {
  const response = await client.post("/v3/departments/follow", { departmentKeys })
  return response.ok ? { kind: "ok" as const } : getApiProblem(response)
}
