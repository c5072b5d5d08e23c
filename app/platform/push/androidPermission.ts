import { PermissionsAndroid, Platform } from "react-native"
import { crashReporter } from "../crashReporter/crashReporter"
import type { NotificationPermission } from "./NotificationPermission"

/** From Android 13 on, the system itself asks whether an app may show notifications. */
export const shouldRequestAndroidPermission = Platform.OS === "android" && Number(Platform.Version) >= 33

/** iOS asks once; from then on only its settings change the answer. */
export const isRefusalFinal = Platform.OS === "ios"

const getPermission = () => {
  const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS
  if (!permission) crashReporter.reportError(new Error("POST_NOTIFICATIONS is null or invalid."))
  return permission
}

export const checkAndroidPermission = async (): Promise<NotificationPermission> => {
  const permission = getPermission()
  return permission && (await PermissionsAndroid.check(permission)) ? "granted" : "denied"
}

export const requestAndroidPermission = async (): Promise<NotificationPermission> => {
  const permission = getPermission()
  if (!permission) return "denied"
  if (await PermissionsAndroid.check(permission)) return "granted"
  const answer = await PermissionsAndroid.request(permission)
  return answer === PermissionsAndroid.RESULTS.GRANTED ? "granted" : "denied"
}
