import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { guarded } from "../readBody"

/** Fetches the lowest build number that the server still accepts. */
export const getVersionBlocker = (platform: string) => async (client: HttpClient) => {
  const response = await client.get<{ buildNumber: number }>("/v1/version-blocker", { platform })
  if (!response.ok) return getApiProblem(response)

  return guarded("GET v1/version-blocker", response, ({ buildNumber }) => ({ buildNumber }))
}
