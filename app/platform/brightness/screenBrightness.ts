import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from "expo-brightness"
import { Platform } from "react-native"
import type { ScreenBrightness } from "./contract"

const isAndroid = Platform.OS === "android"

/** Android has no automatic level to tell until the student has first adjusted it: that stands for the middle. */
const getAndroidBrightness = () => getBrightnessAsync().catch(() => 0.5)

/**
 * No phone asks a permission for this. On Android it changes the level of the app's own window: the system-wide one
 * would need a permission that sends the student to a settings page first. iPhones have but one level for all apps,
 * which stays until the phone is locked.
 */
export const screenBrightness: ScreenBrightness = {
  isAvailable: true,
  outlastsApp: !isAndroid,
  readPermission: async () => "granted",
  requestPermission: async () => "granted",
  get: isAndroid ? getAndroidBrightness : getBrightnessAsync,
  set: setBrightnessAsync,
  restore: isAndroid ? restoreSystemBrightnessAsync : setBrightnessAsync,
}
