import { useCallback, useInsertionEffect, useRef } from "react"

/**
 * A function that stays the same, and runs the callback of the latest render: for what an effect only reads.
 * React's `useEffectEvent` keeps the first callback for good in `observer`, `memo` and `forwardRef` components.
 */
export const useEvent = <Values extends unknown[], Result>(callback: (...values: Values) => Result) => {
  const latest = useRef(callback)
  useInsertionEffect(() => {
    latest.current = callback
  })
  return useCallback((...values: Values) => latest.current(...values), [])
}
