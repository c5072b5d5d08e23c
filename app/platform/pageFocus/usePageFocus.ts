import { useEffect, useRef } from "react"
import { AccessibilityInfo, type View } from "react-native"

/** Takes screen readers along to a page that takes another's place. */
export const usePageFocus = (isActive: boolean) => {
  const pageRef = useRef<View>(null)
  const wasActive = useRef(isActive)

  useEffect(() => {
    if (isActive && !wasActive.current && pageRef.current)
      AccessibilityInfo.sendAccessibilityEvent(pageRef.current, "focus")
    wasActive.current = isActive
  }, [isActive])

  return pageRef
}
