/*
 * Decides what a push message changes in an app that is open. Data that doesn't pass the check is
 * only logged. A new comment in the thread on screen reloads that post, and anything else fetches
 * its alert and raises the unglanced count by one.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { PushMessage } from "@/platform/links/contract"
import { logger } from "@/utils/logger/LoggerIndex"
import { isNotificationData } from "@/utils/navigation/links/NotificationData"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { useEvent } from "@/utils/useEvent"
import { threadIsFocused } from "./threadIsFocused"

/** Gives what to do with a push message that comes while the app is open. */
export const useForegroundMessages = () => {
  const { notificationStore, postStore } = useStores()

  return useEvent(({ data, messageId }: PushMessage) => {
    const { notificationKey = null } = (data ?? {}) as { notificationKey?: string }
    logger.log(
      `Notification received in foreground, with notification key: ${notificationKey} and message id: ${messageId ?? null} `,
    )
    if (!isNotificationData(data)) return

    const { eventType, postKey } = data
    const isCommentInView =
      eventType === "activity_post_comment_created" &&
      threadIsFocused(navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined, postKey)
    // The key is checked again because a thread route without a `postKey` equals a message without
    // one: undefined === undefined.
    if (isCommentInView && postKey) {
      void postStore.getPost(postKey)
      return
    }
    void notificationStore.getAlert(data.notificationKey)
    notificationStore.incrementUnglancedNotificationCount()
  })
}
