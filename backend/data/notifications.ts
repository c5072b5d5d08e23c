/*
 * Makes notifications from the samples, single ones or a whole history. Ages grow with the square
 * of the position: index 4 is 17.64 hours old and index 5 is 27.04, on either side of the glance
 * 20 hours ago.
 */
import { randomUUID } from "node:crypto"

import type { NotificationEventDto } from "../../app/services/api/notification/NotificationEventDto"
import type { NotificationContent } from "./notificationSamples"
import { notificationSamples } from "./notificationSamples"

const HOUR = 3600 * 1000

export type Notification = NotificationContent & {
  notificationKey: string
  userKey: string
  createdAt: number
  eventType: string
  isRead: boolean
}

/**
 * An unknown event gets the system message's content. Fields in content replace the sample's
 * whole, while key, user, time and read state can't be overridden.
 */
export const newNotification = (
  userKey: string,
  eventType: string,
  content: Partial<NotificationContent>,
): Notification => ({
  ...(notificationSamples[eventType as NotificationEventDto] ?? notificationSamples.system_message),
  ...content,
  notificationKey: randomUUID(),
  userKey,
  createdAt: Date.now(),
  eventType,
  isRead: false,
})

/** Ada has got one of each kind, the first five since she last looked. */
export const createNotifications = (): Notification[] =>
  Object.entries(notificationSamples).map(([eventType, content], index) => ({
    ...newNotification("user-ada", eventType, content),
    notificationKey: `notification-${eventType.replaceAll("_", "-")}`,
    createdAt: Date.now() - (index + 0.2) ** 2 * HOUR,
    isRead: index > 7,
  }))

/** When each user last looked at their notifications. */
export const createGlances = () => new Map([["user-ada", Date.now() - 20 * HOUR]])
