/*
 * Answers "denied" without asking, and steers permission requests to the push service instead of
 * Android's own question.
 */
import type { NotificationPermission } from "./NotificationPermission"

export const shouldRequestAndroidPermission = false
export const isRefusalFinal = true
export const checkAndroidPermission = async (): Promise<NotificationPermission> => "denied"
export const requestAndroidPermission = checkAndroidPermission
