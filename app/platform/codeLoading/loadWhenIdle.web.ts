import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"
import type { LoadWhenIdle } from "./contract"

/** By then the first view stands, also on a slow phone. */
const FIRST_WAIT = 10 * Time.SECOND
const PAUSE = Time.SECOND / 5

/** Not every browser tells when it is idle. */
const idle = () =>
  "requestIdleCallback" in window
    ? new Promise<void>((resolve) => requestIdleCallback(() => resolve()))
    : delay(PAUSE)

export const loadWhenIdle: LoadWhenIdle = (parts) => {
  let isStopped = false
  const load = async () => {
    await delay(FIRST_WAIT)
    for (const part of parts) {
      await idle()
      if (isStopped) return
      await part.preload()
    }
  }
  void load()
  return () => {
    isStopped = true
  }
}
