import { useEffect, useRef } from "react"
import { useEvent } from "@/utils/useEvent"

/** Calls back when the student switches from the map back to the list. */
export const useReturnToList = (isVisible: boolean, callback: () => void) => {
  const wasVisible = useRef(isVisible)
  const notify = useEvent(callback)
  useEffect(() => {
    if (isVisible && !wasVisible.current) notify()
    wasVisible.current = isVisible
  }, [isVisible, notify])
}
