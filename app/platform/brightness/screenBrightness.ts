import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from "expo-brightness"
import { Platform } from "react-native"
import type { ScreenBrightness } from "./contract"

const isAndroid = Platform.OS === "android"

/** Android has no automatic level to tell until the student has first adjusted it: that stands for the middle. */
const getAndroidBrightness = () => getBrightnessAsync().catch(() => 0.5)

/**
 * Changes the level of the app's own window, for which no phone asks a permission. Android's system-wide level
 * would need one that sends the student to a settings page first.
 */
export const screenBrightness: ScreenBrightness = {
  isAvailable: true,
  readPermission: async () => "granted",
  requestPermission: async () => "granted",
  get: isAndroid ? getAndroidBrightness : getBrightnessAsync,
  set: setBrightnessAsync,
  restore: isAndroid ? restoreSystemBrightnessAsync : setBrightnessAsync,
}
