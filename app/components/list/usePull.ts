import { type RefObject, useEffect, useState } from "react"
import type { View } from "react-native"
import { useEvent } from "@/utils/useEvent"

/** The finger goes further than what it pulls. */
const RESISTANCE = 0.5
const MAX_SHARE = 1.5

/** In browsers: how far a finger has pulled down the scroll view that `frame` holds, from its top. */
export const usePull = (frame: RefObject<View | null>, releaseDistance: number, onRelease: () => void) => {
  const [distance, setDistance] = useState(0)
  const release = useEvent(onRelease)

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement
    let start: Touch | undefined
    let pulled = 0
    const pull = (next: number) => {
      pulled = Math.min(next, MAX_SHARE * releaseDistance)
      setDistance(pulled)
    }

    const grab = ({ touches }: TouchEvent) => {
      const isAtTop = (element.firstElementChild?.scrollTop ?? 0) <= 0
      start = isAtTop && touches.length === 1 ? touches[0] : undefined
    }
    const follow = (event: TouchEvent) => {
      const [touch] = event.touches
      if (!start || !touch) return
      const way = touch.clientY - start.clientY
      const isScroll = way <= Math.abs(touch.clientX - start.clientX)
      if (!pulled && isScroll) {
        start = undefined
        return
      }
      event.preventDefault() // the browser would reload the page
      pull(Math.max(0, way * RESISTANCE))
    }
    const letGo = () => {
      if (pulled >= releaseDistance) release()
      start = undefined
      pull(0)
    }
    const cancel = () => {
      start = undefined
      pull(0)
    }

    // React's own listener could not keep the browser from answering.
    element.addEventListener("touchstart", grab, { passive: true })
    element.addEventListener("touchmove", follow, { passive: false })
    element.addEventListener("touchend", letGo)
    element.addEventListener("touchcancel", cancel)
    return () => {
      element.removeEventListener("touchstart", grab)
      element.removeEventListener("touchmove", follow)
      element.removeEventListener("touchend", letGo)
      element.removeEventListener("touchcancel", cancel)
    }
  }, [frame, release, releaseDistance])

  return distance
}
