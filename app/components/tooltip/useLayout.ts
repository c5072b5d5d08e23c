/*
 * Stores each reported layout in state and passes the event on. The layout is undefined before the
 * first event.
 */
import { useCallback, useState } from "react"
import type { LayoutChangeEvent, LayoutRectangle } from "react-native"
import { useSyncedRef } from "@/utils/useSyncedRef"

/** Keeps the last layout of the view that gets the handler. */
export const useLayout = (onLayout?: (event: LayoutChangeEvent) => void) => {
  const [layout, setLayout] = useState<LayoutRectangle>()
  const latestHandler = useSyncedRef(onLayout)
  // Reads onLayout through the reference, so a new onLayout needs no new handler.
  const layoutHandler = useCallback(
    (event: LayoutChangeEvent) => {
      setLayout(event.nativeEvent.layout)
      latestHandler.current?.(event)
    },
    [latestHandler],
  )
  return { layout, layoutHandler }
}
