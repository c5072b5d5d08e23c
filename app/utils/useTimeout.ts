import { useCallback, useEffect, useRef } from "react"
import { useSyncedRef } from "./useSyncedRef"

/**
 * Calls back once, the given time after mounting; never when there is no time. `pause` keeps the time left,
 * `start` goes on with it, but with `minResumeDelay` at least, and `restart` begins anew.
 */
export const useTimeout = (delay: number | undefined, callback: () => void, minResumeDelay = 0) => {
  const latestCallback = useSyncedRef(callback)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const timeLeft = useRef(delay)
  const startedAt = useRef(0)

  const run = useCallback(
    (time: number | undefined) => {
      clearTimeout(timer.current)
      if (time === undefined) return
      timeLeft.current = time
      startedAt.current = Date.now()
      timer.current = setTimeout(() => {
        timer.current = undefined
        timeLeft.current = undefined
        latestCallback.current()
      }, time)
    },
    [latestCallback],
  )

  const pause = useCallback(() => {
    if (timer.current === undefined || timeLeft.current === undefined) return
    clearTimeout(timer.current)
    timer.current = undefined
    timeLeft.current = Math.max(0, timeLeft.current - (Date.now() - startedAt.current))
  }, [])

  const start = useCallback(() => {
    if (timer.current !== undefined || timeLeft.current === undefined) return
    run(Math.max(timeLeft.current, minResumeDelay))
  }, [run, minResumeDelay])

  const restart = useCallback(() => run(delay), [run, delay])

  useEffect(() => {
    restart()
    return () => clearTimeout(timer.current)
  }, [restart])

  return { pause, start, restart }
}
