/*
 * Fetches a single notification by its key and maps it as the list does.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { type NotificationDto, notificationMapper } from "./notificationMapper"

export const getNotification = (notificationKey: string) => async (client: HttpClient) => {
  const response = await client.get<NotificationDto>(`/v3/notifications/${pathSegment(notificationKey)}`)
  // The label holds a placeholder, so the real key stays out of it.
  return readBody("GET /v3/notifications/:notificationKey", response, (dto) => ({
    notification: notificationMapper(dto),
  }))
}
