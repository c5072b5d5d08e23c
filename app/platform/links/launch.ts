import { delay } from "@/utils/delay"
import { maskLink } from "@/utils/secrets"
import { Time } from "@/utils/Time"
import { load, remove, save } from "../keyValueStore/keyValueStore"

type Restart = { at: number; isLaunchOver: boolean; heldPath?: string }

const RESTART = "@restart"
/** A restart that takes longer never came. */
const LONGEST_RESTART = Time.MINUTE

let isLaunchOver = false
let heldPath: string | undefined

/** What a run of the app's code leaves to the next when it restarts itself. */
export const launch = {
  /** This link waits for the signed-in tabs. */
  hold: (path: string) => {
    heldPath = path
  },
  /** The launch link, and any that was held, has been opened, or there was none. */
  finish: () => {
    isLaunchOver = true
    heldPath = undefined
  },
  /**
   * What the run before left, where this one restarts it. Phones hand out the link or message of a launch again
   * then, though it is opened once; browsers hand out none, though one may still wait to be opened.
   */
  takeRestart: async (): Promise<Restart | undefined> => {
    const restart = (await load(RESTART)) as Partial<Restart> | null
    if (typeof restart?.at !== "number") return undefined
    await remove(RESTART)
    return Date.now() - restart.at < LONGEST_RESTART ? (restart as Restart) : undefined
  },
  /** Tells the next run. A device without room mustn't keep the app from restarting. */
  prepareRestart: async () => {
    // The session of a scan link is a secret, and the scanner has opened by itself.
    const isSafe = heldPath !== undefined && maskLink(heldPath) === heldPath
    const restart: Restart = { at: Date.now(), isLaunchOver, ...(isSafe && { heldPath }) }
    await Promise.race([save(RESTART, restart).catch(() => undefined), delay(Time.SECOND)])
  },
}
