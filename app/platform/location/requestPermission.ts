/*
 * Asks for the location permission, with Android's own check of the approximate one before and
 * after the question.
 */
import { requestForegroundPermissionsAsync } from "expo-location"
import { PermissionsAndroid, Platform } from "react-native"

import { crashReporter } from "../crashReporter/crashReporter"
import type { LocationPermission } from "./contract"

/** Android lets users grant an approximate location alone. That is enough for the app. */
const checkAndroidLocationPermission = async (): Promise<LocationPermission> => {
  // Elsewhere this answer only leads `requestPermission` on to the system's question; callers get
  // the status of that instead.
  if (Platform.OS !== "android") return "denied"

  const permission = PermissionsAndroid.PERMISSIONS.ACCESS_COARSE_LOCATION
  if (!permission) {
    crashReporter.reportError(new Error("ACCESS_COARSE_LOCATION is null or invalid."))
    return "undetermined"
  }
  return (await PermissionsAndroid.check(permission)) ? "granted" : "denied"
}

export const requestPermission = async (): Promise<LocationPermission> => {
  if ((await checkAndroidLocationPermission()) === "granted") return "granted"

  const { status } = await requestForegroundPermissionsAsync()
  // After a grant on Android the coarse permission has the last word; a refusal there, and each
  // answer on other systems, is returned as Expo gives it.
  return Platform.OS === "android" && status === "granted" ? checkAndroidLocationPermission() : status
}
