/*
 * Picks a card's colours; a read card's border matches its background, so the mark disappears.
 */
import type { ReColor } from "@/theme/ThemeIndex"

type CardColors = { backgroundColor: ReColor; borderRightColor: ReColor }

export const getNotificationCardColors = (isRead: boolean): CardColors =>
  isRead
    ? { backgroundColor: "background", borderRightColor: "background" }
    : { backgroundColor: "notificationCardBackgroundUnread", borderRightColor: "accentPrimary" }
