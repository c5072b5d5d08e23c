/*
 * Marks one notification as read; its key goes into the path, and the request has no body.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"

export const markNotificationAsRead = (notificationKey: string) => async (client: HttpClient) => {
  return readOutcome(await client.put(`/v3/notifications/${pathSegment(notificationKey)}/mark-as-read`))
}
