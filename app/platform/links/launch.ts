import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"
import { load, remove, save } from "../keyValueStore/keyValueStore"

const RESTARTED_AT = "@restartedAt"
/** A restart that takes longer never came. */
const LONGEST_RESTART = Time.MINUTE

let isOver = false

/** Phones hand out the link or message of a launch again when the app's code restarts: it is opened once. */
export const launch = {
  /** Its link has been opened, or there was none. */
  finish: () => {
    isOver = true
  },
  /** Whether this run restarts one whose launch was over. */
  isRepeated: async () => {
    const restartedAt = await load(RESTARTED_AT)
    if (typeof restartedAt !== "number") return false
    await remove(RESTARTED_AT)
    return Date.now() - restartedAt < LONGEST_RESTART
  },
  /** Tells the next run. A device without room mustn't keep the app from restarting. */
  prepareRestart: async () => {
    if (isOver)
      await Promise.race([save(RESTARTED_AT, Date.now()).catch(() => undefined), delay(Time.SECOND)])
  },
}
