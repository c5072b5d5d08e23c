import { useEffect } from "react"

const requestLock = () => navigator.wakeLock.request("screen").catch(() => undefined)

/** Keeps the screen from switching off by itself, where the browser can. */
export const useKeepAwake = (isNeeded: boolean) => {
  useEffect(() => {
    if (!isNeeded || !("wakeLock" in navigator)) return

    let lock = requestLock()
    // The browser has ended the lock of a page that was hidden.
    const renew = () => {
      if (document.visibilityState === "visible") lock = requestLock()
    }
    document.addEventListener("visibilitychange", renew)
    return () => {
      document.removeEventListener("visibilitychange", renew)
      void lock.then((sentinel) => sentinel?.release())
    }
  }, [isNeeded])
}
