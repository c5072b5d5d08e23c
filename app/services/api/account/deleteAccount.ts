import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"

export const deleteAccount = async (client: HttpClient) => {
  const response = await client.delete("/v3/users/user")
  return response.ok ? { kind: "ok" as const } : getApiProblem(response)
}
