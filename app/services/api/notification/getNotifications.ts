import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import { type NotificationDto, notificationMapper } from "./notificationMapper"

/** Fetches a page of the user's notifications, the newest first. */
export const getNotifications = (page: { offset: number; limit: number }) => async (client: HttpClient) => {
  const response = await client.get<NotificationDto[]>("/v4/notifications", page)
  return readBody("GET /v4/notifications", response, (dtos) => ({
    notifications: listMapper(notificationMapper, dtos),
    /** Those that can't be read count as well: the page was full with them. */
    receivedCount: dtos.length,
  }))
}
