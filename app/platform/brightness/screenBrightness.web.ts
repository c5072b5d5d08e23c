/*
 * Reports brightness as unavailable and its permission as denied. Reading, setting or restoring it
 * rejects, so check `isAvailable` first.
 */
import type { ScreenBrightness } from "./contract"

const fail = async () => {
  throw new Error("A page can't change the screen's brightness")
}

export const screenBrightness: ScreenBrightness = {
  isAvailable: false,
  outlastsApp: false,
  readPermission: async () => "denied",
  requestPermission: async () => "denied",
  get: fail,
  set: fail,
  restore: fail,
}
