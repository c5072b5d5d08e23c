import { StackActions, useNavigation } from "@react-navigation/native"
import type { Notification } from "@/models/notification/NotificationModel"
import { isSecondPress } from "@/platform/doublePress/isSecondPress"
import type { NavigationTarget } from "@/utils/navigation/NotificationPathBuilder"

/** What a press on a notification does: it opens what the notification is about, or else its own screen. */
export const useOpenNotification = (notification: Notification, path: NavigationTarget | undefined) => {
  const navigation = useNavigation()
  return () => {
    if (isSecondPress()) return
    notification.setShowAlert(false)
    if (path) {
      // The tabs are open already, beneath whatever covers them.
      const { name, params } = path as { name: "bottomTabs"; params: undefined }
      navigation.navigate(name, params, { pop: name === "bottomTabs" })
    } else {
      navigation.dispatch(StackActions.push("notificationDetail", { notificationKey: notification.key }))
    }
    void notification.markAsRead()
  }
}
