import type { PushMessage } from "@/platform/links/contract"
import { Api } from "@/services/api/ApiIndex"
import { markNotificationAsRead } from "@/services/api/notification/markNotificationAsRead"
import { logger } from "@/utils/logger/LoggerIndex"
import { FALLBACK_NOTIFICATION_PATH } from "../linkingConfig"
import { setRoot } from "./buildPath"
import { getPushPath } from "./getPushPath"
import { isNotificationData } from "./NotificationData"

/** Marks what the app holds of a notification, until the result says whether that stays. */
type MarkHeld = (notificationKey: string) => ((isAccepted: boolean) => void) | undefined

const markAsRead = async (notificationKey: string, markHeld?: MarkHeld) => {
  const end = markHeld?.(notificationKey)
  try {
    const result = await new Api().call(markNotificationAsRead(notificationKey))
    end?.(result.kind === "ok")
  } catch (error) {
    end?.(false)
    logger.error(error, "Error while marking incoming notification as read")
  }
}

/** The link that a tapped push message opens. Marks its notification as read, without waiting for it. */
export const handleNotification = ({ data }: PushMessage, markHeld?: MarkHeld) => {
  if (!isNotificationData(data)) return setRoot(FALLBACK_NOTIFICATION_PATH)

  void markAsRead(data.notificationKey, markHeld)
  return setRoot(getPushPath(data))
}
