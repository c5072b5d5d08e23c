import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"

/** Fetches how many notifications have come since the user last looked at the list. */
export const getUnglancedNotificationCount = async (client: HttpClient) => {
  const response = await client.get<{ count?: number }>("/v3/notifications/unglanced-count")
  if (!response.ok) return getApiProblem(response)
  return { kind: "ok" as const, count: response.data?.count ?? 0 }
}
