import { useSyncExternalStore } from "react"

let count = 0
const listeners = new Set<() => void>()

const change = (by: number) => {
  count += by
  listeners.forEach((listener) => listener())
}

/** Call the result once the overlay is gone. */
export const countOverlay = () => {
  change(1)
  return () => change(-1)
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const useHasOverlay = () => useSyncExternalStore(subscribe, () => count > 0)
