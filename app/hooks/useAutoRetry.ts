import { useCallback, useEffect, useRef } from "react"
import type { OperationStatus } from "@/models/helpers/status"
import { useAppFocus } from "@/utils/navigation/useAppFocus"
import { useEvent } from "@/utils/useEvent"
import { useReconnection } from "@/utils/useReconnection"

/** Tries again what has failed, once the internet can be reached again and when the app returns. */
export const useAutoRetry = (status: OperationStatus, retry: () => void) => {
  const retryFailed = useEvent(() => {
    if (status === "error") retry()
  })
  useReconnection(retryFailed)

  // Phones cut off what an app in the background loads, and may tell it only after its return.
  const mayBeCutOff = useRef(false)
  const isPending = status === "pending"
  const retryOnReturn = useEvent(() => {
    mayBeCutOff.current = isPending
    retryFailed()
  })
  useAppFocus(useCallback(() => retryOnReturn(), [retryOnReturn]))
  useEffect(() => {
    if (isPending || !mayBeCutOff.current) return
    mayBeCutOff.current = false
    retryFailed()
  }, [isPending, retryFailed])
}
