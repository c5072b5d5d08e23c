/*
 * Maps a notification for both the single fetch and the list, leaving its event to
 * `notificationEventMapper`.
 */
import { nullableDateMapper } from "../nullableDateMapper"
import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"
import { notificationEventMapper } from "./notificationEventMapper"

export type NotificationDto = {
  notificationKey: string
  createdAt: string
  eventType: string
  metadata: Record<string, unknown>
  fallbackMessage: string
  fallbackPath: string
  image?: ImageDto | null
  isRead: boolean
}

/**
 * Throws when a known event has no metadata. An unreadable `createdAt` becomes null instead, and
 * `showAlert` starts as false whatever the server sent.
 */
export const notificationMapper = (dto: NotificationDto) => ({
  key: dto.notificationKey,
  createdAt: nullableDateMapper(dto.createdAt),
  event: notificationEventMapper(dto),
  fallbackMessage: dto.fallbackMessage,
  fallbackPath: dto.fallbackPath,
  image: imageSourceMapper(dto.image),
  isRead: dto.isRead,
  showAlert: false,
})

export type MappedNotification = ReturnType<typeof notificationMapper>
