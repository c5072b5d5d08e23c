import { useCallback, useEffect, useRef } from "react"

/**
 * Data are stale once a period has ended, counted from mounting on. Returns a check that tells so, and then
 * waits for the end of the running period. It goes by the clock, since timers rest while the app is away.
 */
export const useStaleness = (period: number) => {
  const staleAt = useRef(Infinity)

  useEffect(() => {
    const isStaleAlready = staleAt.current <= Date.now()
    if (!isStaleAlready) staleAt.current = Date.now() + period
  }, [period])

  return useCallback(() => {
    const overdue = Date.now() - staleAt.current
    if (overdue < 0) return false
    if (period > 0) staleAt.current = Date.now() + period - (overdue % period)
    return true
  }, [period])
}
