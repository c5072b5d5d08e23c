import type { RefObject } from "react"
import type { View } from "react-native"

export type ZoomInputs = {
  zoomBy: (factor: number) => void
  moveBy: (x: number, y: number) => void
  reset: () => void
  isZoomed: () => boolean
}

/** Ways to zoom besides fingers, where the device has any. */
export type UseZoomInput = (view: RefObject<View | null>, inputs: ZoomInputs) => void
