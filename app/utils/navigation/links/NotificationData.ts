/** What the server puts into its push messages. Which keys there are depends on the event. */
export type NotificationData = {
  eventType: string
  fallbackPath: string
  notificationKey: string
} & Record<string, string | undefined>

export const isNotificationData = (data: unknown): data is NotificationData => {
  if (typeof data !== "object" || data === null) return false
  const { eventType, fallbackPath, notificationKey } = data as Record<string, unknown>
  return [eventType, fallbackPath, notificationKey].every((field) => typeof field === "string")
}
