import { useState } from "react"
import type { OperationStatus } from "@/models/helpers/status"

/** Tells a refresh that the user asked for from those that run by themselves. */
export const useManualRefresh = (refresher?: () => void, status?: OperationStatus) => {
  const [isRequested, setIsRequested] = useState(false)
  const [lastStatus, setLastStatus] = useState(status)

  if (status !== lastStatus) {
    setLastStatus(status)
    if (status !== "pending") setIsRequested(false)
  }

  const refresh = () => {
    refresher?.()
    setIsRequested(true)
  }
  return { refresh, isRefreshing: isRequested && status === "pending" }
}
