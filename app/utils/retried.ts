import { Time } from "./Time"
import { delay } from "./delay"

/**
 * Loads a part of the app's code, and tries again as long as it fails: `retried(() => import("./Part"))`.
 * The waits grow from half a second to eight.
 */
export const retried = async <T>(load: () => Promise<T>): Promise<T> => {
  for (let wait = Time.SECOND / 2; ; wait = Math.min(wait * 2, 8 * Time.SECOND)) {
    try {
      return await load()
    } catch (error) {
      console.warn("Part of the app failed to load", error)
      await delay(wait)
    }
  }
}
