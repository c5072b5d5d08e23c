/*
 * Measures an element once a frame and a settling time have passed, and adds the caller's offsets.
 * The result is undefined until then, and stays so if the reference is empty.
 */
import { type RefObject, useEffect, useLayoutEffect, useState } from "react"
import type { View } from "react-native"

/** Screens still settle when they first show. */
const SETTLING_TIME = 200

export type Anchor = { xOffset: number; yOffset: number; elementWidth: number; elementHeight: number }

/** Measures where an element stands in the window. */
export const useAnchor = (elementRef: RefObject<View | null>, xOffset: number, yOffset: number) => {
  const [anchor, setAnchor] = useState<Anchor>()

  const measure = () => {
    let isMounted = true
    let timer: ReturnType<typeof setTimeout>
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => {
        elementRef.current?.measure((_x, _y, width = 0, height = 0, pageX, pageY) => {
          if (!isMounted) return
          setAnchor({
            xOffset: pageX + xOffset,
            yOffset: pageY + yOffset,
            elementWidth: width,
            elementHeight: height,
          })
        })
      }, SETTLING_TIME)
    })
    // A measurement under way can't be cancelled, so the flag makes its late answer count for
    // nothing. Frame and timer are stopped outright.
    return () => {
      isMounted = false
      cancelAnimationFrame(frame)
      clearTimeout(timer)
    }
  }
  // Depends on the reference object and not on the element in it, so an element that moves later
  // isn't measured again.
  useLayoutEffect(measure, [xOffset, yOffset, elementRef])
  useEffect(measure, [xOffset, yOffset, elementRef])

  return anchor
}
