import { useEffect } from "react"

import { useSyncedRef } from "@/utils/useSyncedRef"

import { setupLoggerService } from "./logger-service/setupLoggerService"

/** Keeps event records over restarts of the app, for as long as its component is there. */
export const useLoggerService = (onReady?: () => void) => {
  const latestOnReady = useSyncedRef(onReady)

  useEffect(() => {
    let isGone = false
    let stopSaving: (() => void) | undefined

    void setupLoggerService().then(({ unsubscribe }) => {
      if (isGone) return unsubscribe()
      stopSaving = unsubscribe
      latestOnReady.current?.()
    })

    return () => {
      isGone = true
      stopSaving?.()
    }
  }, [latestOnReady])
}
