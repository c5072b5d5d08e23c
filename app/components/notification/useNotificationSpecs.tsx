/*
 * Turns a notification into elements that are ready to draw and a target for useOpenNotification.
 * getNotificationSpecs makes the choices from the notification and a path builder, and the hook
 * wraps its names, message and picture in components.
 */
import type { Notification } from "@/models/notification/NotificationModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { ReColor } from "@/theme/ThemeIndex"
import { mainNavigatorPathBuilder } from "@/utils/navigation/mainNavigatorPathBuilder"
import type { NotificationPathBuilder } from "@/utils/navigation/NotificationPathBuilder"
import { getNotificationSpecs } from "./getNotificationSpecs"
import { NotificationPicture } from "./NotificationPicture"
import { NotificationText } from "./NotificationText"

type Options = { pathBuilder?: NotificationPathBuilder; textColor?: ReColor; isAlert?: boolean }

/** A notification's text and picture, and where a press leads. */
export const useNotificationSpecs = (
  notification: Notification,
  { pathBuilder, textColor, isAlert }: Options = {},
) => {
  const { account } = useStores().accountService
  // A caller's builder wins, such as the one for the notification stack. Otherwise the account
  // decides whether career targets get their own tab, and without an account they count as lacking
  // it.
  const paths = pathBuilder ?? mainNavigatorPathBuilder(account?.hasCareerEnabled ?? false)
  const { names, message, picture, path } = getNotificationSpecs(notification, paths)
  return {
    text: <NotificationText {...{ notification, names, message }} color={textColor} isAlert={isAlert} />,
    image: <NotificationPicture picture={picture} image={notification.image} />,
    path,
  }
}
