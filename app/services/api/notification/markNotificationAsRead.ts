import { getApiProblem } from "../getApiProblem"
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"

export const markNotificationAsRead = (notificationKey: string) => async (client: HttpClient) => {
  const response = await client.put(`/v3/notifications/${pathSegment(notificationKey)}/mark-as-read`)
  return response.ok ? { kind: "ok" as const } : getApiProblem(response)
}
