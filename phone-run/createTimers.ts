import type { Run } from "./createGlobals"

/** In milliseconds. What the app does sooner belongs to what it is at, such as drawing an answer. */
const SOON = 100
/** How long a frame takes, in milliseconds. */
const FRAME = 16

type Timer = ReturnType<typeof setTimeout>

/** The engine's timers, which know whether the app is at something. */
export const createTimers = (whileRunning: (run: Run) => Run) => {
  const pending = new Set<Timer>()
  const clear = (timer: Timer) => {
    pending.delete(timer)
    clearTimeout(timer)
  }
  const start = (run: Run, delay = 0, ...values: unknown[]) => {
    const timer = setTimeout(() => {
      pending.delete(timer)
      whileRunning(run)(...values)
    }, delay)
    if (delay < SOON) pending.add(timer)
    return timer
  }
  return {
    hasTimers: () => pending.size > 0,
    timers: {
      setTimeout: start,
      clearTimeout: clear,
      setInterval: (run: Run, delay?: number, ...values: unknown[]) =>
        setInterval(whileRunning(run), delay, ...values),
      clearInterval,
      requestAnimationFrame: (run: Run) => start(() => run(performance.now()), FRAME),
      cancelAnimationFrame: clear,
    },
  }
}
