/*
 * Tells the start whether to wait for an over-the-air update, to stop for one or to go on. The
 * status leaves "unknown" by whichever comes first: a reported critical update, the end of the
 * window, or a search that can bring nothing more.
 */
import { useCallback, useEffect, useRef, useState } from "react"

import { isCriticalUpdate } from "@/modules/update/isCriticalUpdate"
import { useUpdates } from "@/platform/updates/updates"
import { Time } from "@/utils/Time"

export type OtaUpdateStatus = "unknown" | "has-critical-update" | "all-clear"

const WINDOW = 2 * Time.SECOND

/** For its first two seconds the start waits for a critical update, as long as one can still turn up. */
export const useOtaUpdateStatus = () => {
  const [otaUpdateStatus, setOtaUpdateStatus] = useState<OtaUpdateStatus>("unknown")
  // A ref, so the handler sees the closing at once and stays the same function across renders.
  const isWindowOpen = useRef(true)
  const { isStartupProcedureRunning, availableUpdate, currentlyRunning } = useUpdates()
  // A critical update that was found keeps the wait going after the search has ended.
  const canTurnUp =
    isStartupProcedureRunning || isCriticalUpdate(availableUpdate?.manifest, currentlyRunning.manifest)

  const closeWindow = useCallback(() => {
    isWindowOpen.current = false
    // An update reported at 1.9 s must survive the timer at 2 s.
    setOtaUpdateStatus((status) => (status === "unknown" ? "all-clear" : status))
  }, [])

  useEffect(() => {
    const timer = setTimeout(closeWindow, WINDOW)
    return () => clearTimeout(timer)
  }, [closeWindow])

  useEffect(() => {
    if (!canTurnUp) closeWindow()
  }, [canTurnUp, closeWindow])

  const hasCriticalUpdateHandler = useCallback(() => {
    if (isWindowOpen.current) setOtaUpdateStatus("has-critical-update")
  }, [])

  /** Lets the start go on without the update. */
  const giveUpOnUpdate = useCallback(() => {
    // Without this, another report within the window would interrupt the start again.
    isWindowOpen.current = false
    setOtaUpdateStatus("all-clear")
  }, [])

  return { otaUpdateStatus, hasCriticalUpdateHandler, giveUpOnUpdate }
}
