import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"

/** Replaces the user's whole configuration. */
export const updateAccountConfig = (config: object) => async (client: HttpClient) => {
  const response = await client.put("/v3/users/config", { config })
  return response.ok ? { kind: "ok" as const } : getApiProblem(response)
}
