import { getApiProblem } from "../getApiProblem"
import type { HttpClient, RequestConfig } from "../HttpClient"
import { guarded } from "../readBody"

/** Fetches a token that signs the student in to the web dashboard. */
export const getCustomAuthToken = async (client: HttpClient, config?: RequestConfig) => {
  const response = await client.get<{ token: string }>("/v1/token", undefined, config)
  if (!response.ok) return getApiProblem(response)

  return guarded("GET auth/v1/token", response, ({ token }) => ({ token }))
}
