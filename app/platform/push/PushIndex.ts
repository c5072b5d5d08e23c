export { checkAndroidPermission, isRefusalFinal, shouldRequestAndroidPermission } from "./androidPermission"
export { isAuthorized } from "./isAuthorized"
export { pushService } from "./pushService"
export { requestNotificationPermission } from "./requestNotificationPermission"
