import { getBrightnessAsync, setBrightnessAsync } from "expo-brightness"
import type { ScreenBrightness } from "./contract"

/**
 * Changes the level of the app's own window, for which no phone asks a permission. Android's system-wide level
 * would need one that sends the student to a settings page first.
 */
export const screenBrightness: ScreenBrightness = {
  isAvailable: true,
  readPermission: async () => "granted",
  requestPermission: async () => "granted",
  get: getBrightnessAsync,
  set: setBrightnessAsync,
}
