import { useSyncExternalStore } from "react"

/** Lets the rest of the app know whether any of a kind is open. */
export const createOpenCount = () => {
  let count = 0
  const listeners = new Set<() => void>()

  const change = (by: number) => {
    count += by
    listeners.forEach((listener) => listener())
  }
  const subscribe = (listener: () => void) => {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }
  return {
    /** Call the result once it is gone. */
    add: () => {
      change(1)
      return () => change(-1)
    },
    useHasAny: () => useSyncExternalStore(subscribe, () => count > 0),
  }
}
