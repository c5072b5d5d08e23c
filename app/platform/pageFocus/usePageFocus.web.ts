import { useEffect, useRef } from "react"
import type { View } from "react-native"

/** Takes the keyboard's focus, and screen readers with it, along to a page that takes another's place. */
export const usePageFocus = (isActive: boolean) => {
  const pageRef = useRef<View>(null)
  const wasActive = useRef(isActive)

  useEffect(() => {
    const page = pageRef.current as unknown as HTMLElement | null
    if (page && isActive && !wasActive.current) {
      page.tabIndex = -1
      page.style.outline = "none"
      // The page is still on its way in, and must not be scrolled to.
      page.focus({ preventScroll: true })
    }
    wasActive.current = isActive
  }, [isActive])

  return pageRef
}
