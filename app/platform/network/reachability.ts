/*
 * Reads the browser's connection state and tells subscribers when it may have changed. A pretended
 * value, null included, wins over the browser's until undefined lifts it.
 */
import type { Unsubscribe } from "../Unsubscribe"

/** What the browser says about its connection, unless a test says otherwise. */
let pretended: boolean | null | undefined
const listeners = new Set<() => void>()

export const readReachability = (): boolean | null => (pretended === undefined ? navigator.onLine : pretended)

export const pretendReachability = (reachable: boolean | null | undefined) => {
  pretended = reachable
  // The browser fires no event for a pretended change, so the subscribers are called by hand.
  listeners.forEach((listener) => listener())
}

export const subscribeToReachability = (listener: () => void): Unsubscribe => {
  listeners.add(listener)
  window.addEventListener("online", listener)
  window.addEventListener("offline", listener)
  return () => {
    listeners.delete(listener)
    window.removeEventListener("online", listener)
    window.removeEventListener("offline", listener)
  }
}
