import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { guarded } from "../readBody"

export const getSystemsStatus = async (client: HttpClient) => {
  const response = await client.get<{ status?: string }>(
    "internals/health",
    {},
    { baseURL: __ENV__.SERVER_BASE_URL },
  )
  if (!response.ok) return getApiProblem(response)

  return guarded("GET internals/health", response, ({ status }) => ({
    status: status === "ok" ? ("ok" as const) : ("not-ok" as const),
  }))
}
