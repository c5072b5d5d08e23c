import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"

export const deleteLoginMethod = (id: string) => async (client: HttpClient) => {
  const response = await client.delete(`/v5/account/login-methods/${pathSegment(id)}`)
  return response.ok ? { kind: "ok" as const } : getApiProblem(response)
}
