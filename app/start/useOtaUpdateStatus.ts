import { useCallback, useEffect, useRef, useState } from "react"

import { Time } from "@/utils/Time"

export type OtaUpdateStatus = "unknown" | "has-critical-update" | "all-clear"

const WINDOW = 2 * Time.SECOND

/** For its first two seconds the start can still be interrupted by a critical update. */
export const useOtaUpdateStatus = () => {
  const [otaUpdateStatus, setOtaUpdateStatus] = useState<OtaUpdateStatus>("unknown")
  const isWindowOpen = useRef(true)

  useEffect(() => {
    const timer = setTimeout(() => {
      isWindowOpen.current = false
      setOtaUpdateStatus((status) => (status === "unknown" ? "all-clear" : status))
    }, WINDOW)
    return () => clearTimeout(timer)
  }, [])

  const hasCriticalUpdateHandler = useCallback(() => {
    if (isWindowOpen.current) setOtaUpdateStatus("has-critical-update")
  }, [])

  /** Lets the start go on without the update. */
  const giveUpOnUpdate = useCallback(() => {
    isWindowOpen.current = false
    setOtaUpdateStatus("all-clear")
  }, [])

  return { otaUpdateStatus, hasCriticalUpdateHandler, giveUpOnUpdate }
}
