/*
 * Marks the whole list as read in one request, without naming keys.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"

export const markAllNotificationsAsRead = async (client: HttpClient) =>
  readOutcome(await client.put("v3/notifications/mark-all-as-read"))
