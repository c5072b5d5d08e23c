import type { PushMessage } from "@/platform/links/contract"
import { Api } from "@/services/api/ApiIndex"
import { markNotificationAsRead } from "@/services/api/notification/markNotificationAsRead"
import { logger } from "@/utils/logger/LoggerIndex"
import { FALLBACK_NOTIFICATION_PATH } from "../linkingConfig"
import { setRoot } from "./buildPath"
import { getPushPath } from "./getPushPath"
import { isNotificationData } from "./NotificationData"

const markAsRead = async (notificationKey: string) => {
  try {
    await new Api().call(markNotificationAsRead(notificationKey))
  } catch (error) {
    logger.error(error, "Error while marking incoming notification as read")
  }
}

/** The link that a tapped push message opens. Marks its notification as read, without waiting for it. */
export const handleNotification = ({ data }: PushMessage) => {
  if (!isNotificationData(data)) return setRoot(FALLBACK_NOTIFICATION_PATH)

  void markAsRead(data.notificationKey)
  return setRoot(getPushPath(data))
}
