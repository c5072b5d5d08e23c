import { useCallback, useRef, useState } from "react"
import { EXTENSION_HEIGHT, SEPARATOR_WIDTH } from "@/theme/ThemeIndex"

/** How far a list must scroll for the filter bar over it to slide out of sight. */
const SCROLL_DISTANCE = EXTENSION_HEIGHT + SEPARATOR_WIDTH
/** Phones lay out whole pixels, of which a point has several: the room that was added may come back a little off. */
const ROUNDING = 1

/**
 * The room to add below a list that is only just taller than its frame, so that the filter bar can slide away. The
 * content's height includes the room that has been added.
 */
export const useExtraPadding = () => {
  const heights = useRef({ content: 0, scrollView: 0 })
  const [extraPadding, setExtraPadding] = useState(0)

  const update = useCallback((change: Partial<typeof heights.current>) => {
    Object.assign(heights.current, change)
    const distance = heights.current.content - heights.current.scrollView
    if (Math.abs(distance - SCROLL_DISTANCE) < ROUNDING) return
    setExtraPadding(distance > 0 && distance < SCROLL_DISTANCE ? SCROLL_DISTANCE - distance : 0)
  }, [])

  return {
    extraPadding,
    setContentHeight: useCallback((content: number) => update({ content }), [update]),
    setScrollViewHeight: useCallback((scrollView: number) => update({ scrollView }), [update]),
  }
}
