import { useEffect, useRef } from "react"

import { useFocusEvent } from "@/utils/records/useFocusEvent"

import { recordView, type ViewMetadata } from "./recordView"

/** Records the view of a screen or module: once when all conditions first hold, then at each return to it. */
export const useViewLogger = (
  name: string,
  targetKey?: string,
  metadata?: ViewMetadata,
  conditions: unknown[] = [],
) => {
  const isSeen = useRef(false)
  const isVisible = conditions.every(Boolean)

  useFocusEvent(
    (trigger) => recordView(trigger, name, targetKey, metadata),
    [isVisible, () => isSeen.current],
  )

  useEffect(() => {
    if (!isVisible || isSeen.current) return
    isSeen.current = true
    recordView("initial_render", name, targetKey, metadata)
  })
}
