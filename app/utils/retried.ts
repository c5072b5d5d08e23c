import { codeLoading } from "@/platform/codeLoading/codeLoading"
import { crashReporter } from "@/platform/crashReporter/crashReporter"

import { Time } from "./Time"
import { delay } from "./delay"

const FIRST_WAIT = Time.SECOND / 2
const LONGEST_WAIT = 8 * Time.SECOND

/** Loads a part of the app's code, again and again until it is there: `retried(() => import("./Part"))`. */
export const retried = async <T>(load: () => Promise<T>): Promise<T> => {
  for (let wait = FIRST_WAIT; ; wait = Math.min(wait * 2, LONGEST_WAIT)) {
    try {
      return await load()
    } catch (error) {
      // A bad connection is over by then, most times.
      if (wait === LONGEST_WAIT / 2) crashReporter.reportError(error, "Part of the app doesn't load")
      await codeLoading.mend()
      await delay(wait)
    }
  }
}
