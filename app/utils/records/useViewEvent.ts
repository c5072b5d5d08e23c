import { useEffect, useRef } from "react"

import { type FocusTrigger, isMet, useFocusEvent } from "./useFocusEvent"

export type ViewTrigger = "initial_render" | FocusTrigger

/** Calls back when something counts as seen: once when all conditions first hold, then at each return to it. */
export const useViewEvent = (callback: (trigger: ViewTrigger) => void, conditions: unknown[] = []) => {
  const isSeen = useRef(false)
  const isVisible = conditions.every(isMet)

  useFocusEvent(callback, [isVisible, () => isSeen.current])

  useEffect(() => {
    if (!isVisible || isSeen.current) return
    isSeen.current = true
    callback("initial_render")
  })
}
