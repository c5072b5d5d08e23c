import { useState } from "react"
import type { LayoutChangeEvent } from "react-native"

/** Compares the height that a text has with the one that it would need, once, when both are first known. */
export const useTruncation = () => {
  const [visibleHeight, setVisibleHeight] = useState(0)
  const [fullHeight, setFullHeight] = useState(0)
  const isMeasuring = !visibleHeight || !fullHeight

  const measure = (setHeight: (height: number) => void) =>
    isMeasuring ? ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height) : undefined

  return {
    isMeasuring,
    isTruncated: !isMeasuring && visibleHeight < fullHeight,
    measureVisible: measure(setVisibleHeight),
    measureFull: measure(setFullHeight),
  }
}
