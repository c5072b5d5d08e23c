import { screenBrightness } from "@/platform/brightness/screenBrightness"
import { delay } from "@/utils/delay"

/** Phones that adjust the screen by themselves move its level a little at any time. */
const DRIFT = 0.1

/** There while the app has raised the screen. Paused, the screen has its earlier level until the student is back. */
let raised: { earlierLevel: number; byHand: boolean; isPaused: boolean } | undefined

let lastTurn: Promise<unknown> = Promise.resolve()
/** One change after the other, so that the screen ends as the last of them wants it. */
const inTurn = <Result>(change: () => Promise<Result>) => {
  const turn = lastTurn.then(change)
  lastTurn = turn.catch(() => undefined)
  return turn
}

const lower = async (onStart?: () => void) => {
  if (!raised) return
  onStart?.()
  await screenBrightness.restore(raised.earlierLevel)
  raised = undefined
}

type Raise = {
  byHand: boolean
  delayMs: number
  /** Asked at each step: whoever wants the light may leave at any moment. */
  isWanted: () => boolean
  onStart: () => void
}

/** The one screen's brightness, shared by all that raise it. */
export const fullBrightness = {
  get isRaised() {
    return raised !== undefined
  },
  get isRaisedByHand() {
    return raised?.byHand ?? false
  },
  settled: () => inTurn(async () => undefined),

  /** Tells whether it has raised the screen: not when that was at its brightest. */
  raise: ({ byHand, delayMs, isWanted, onStart }: Raise) =>
    inTurn(async () => {
      const earlierLevel = await screenBrightness.get()
      if (earlierLevel === 1 || !isWanted()) return false
      onStart()
      await delay(delayMs)
      if (!isWanted()) return false
      await screenBrightness.set(1)
      raised = { earlierLevel, byHand, isPaused: false }
      if (!isWanted()) await lower()
      return isWanted()
    }),

  restore: (onStart: () => void) => inTurn(() => lower(onStart)),

  /** Restores what was not raised by hand. */
  restoreAutomatic: () => inTurn(async () => (raised?.byHand ? undefined : lower())),

  /** Spares other apps the full brightness. */
  pause: () =>
    inTurn(async () => {
      if (!raised || !screenBrightness.outlastsApp) return
      await screenBrightness.restore(raised.earlierLevel)
      raised.isPaused = true
    }),

  /** Raises the screen again after a pause. Forgets the earlier level if someone else has changed the screen since. */
  checkStillRaised: async (onGone: () => void) => {
    const before = raised
    if (!before) return
    await inTurn(async () => {
      const level = await screenBrightness.get()
      const isAsLeft = before.isPaused && Math.abs(level - before.earlierLevel) < DRIFT
      before.isPaused = false
      if (level === 1) return
      if (raised === before && isAsLeft) {
        before.earlierLevel = level
        await screenBrightness.set(1)
        return
      }
      if (raised === before) raised = undefined
      onGone()
    })
  },
}
