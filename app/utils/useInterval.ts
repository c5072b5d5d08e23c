/*
 * Holds one interval in a ref and reads the callback from a cell at each tick, so a new callback
 * doesn't shift the ticks.
 */
import { type DependencyList, useCallback, useEffect, useRef } from "react"

import { useSyncedRef } from "./useSyncedRef"

/** Calls back at every interval from mounting on; `start` begins the interval anew. */
export const useInterval = (delay = 0, callback: () => void, dependencies: DependencyList = [callback]) => {
  const latestCallback = useSyncedRef(callback, dependencies)
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)

  const stop = useCallback(() => {
    clearInterval(timer.current)
    timer.current = undefined
  }, [])

  const start = useCallback(() => {
    // Otherwise a second `start` would leave the earlier interval running with no handle to clear
    // it.
    stop()
    timer.current = setInterval(() => latestCallback.current(), delay)
  }, [delay, latestCallback, stop])

  useEffect(() => {
    start()
    return stop
  }, [start, stop])

  return { start, stop }
}
