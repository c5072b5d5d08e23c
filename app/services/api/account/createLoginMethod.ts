import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"

export const createLoginMethod = (body: object) => async (client: HttpClient) => {
  const response = await client.post("/v5/account/login-methods", body)
  return response.ok ? { kind: "ok" as const } : getApiProblem(response)
}
