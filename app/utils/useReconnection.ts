import { useEffect, useRef } from "react"
import { useInternetReachable } from "@/platform/network/useInternetReachable"
import { useEvent } from "./useEvent"

/** Tells that the internet can be reached again, also after a drop too short to count as a lost connection. */
export const useReconnection = (onReturn: () => void) => {
  const isReachable = useInternetReachable()
  const wasReachable = useRef(isReachable)
  const tell = useEvent(onReturn)

  useEffect(() => {
    if (isReachable === null) return
    if (isReachable && wasReachable.current === false) tell()
    wasReachable.current = isReachable
  }, [isReachable, tell])
}
