import { requestAndroidPermission, shouldRequestAndroidPermission } from "./androidPermission"
import { isAuthorized } from "./isAuthorized"
import type { NotificationPermission } from "./NotificationPermission"
import { pushService } from "./pushService"

const requestMessagingPermission = async (): Promise<NotificationPermission> =>
  isAuthorized(await pushService.requestPermission()) ? "granted" : "denied"

/** Asks whether the app may show notifications, if the system still lets it ask. */
export const requestNotificationPermission = () =>
  shouldRequestAndroidPermission ? requestAndroidPermission() : requestMessagingPermission()
