import { createContext } from "react"
import type { Point } from "../contract"

/** Whether the marker around a callout is selected, and where on the marker the callout stands. */
export const MarkerContext = createContext<{ isSelected: boolean; calloutAnchor: Point }>({
  isSelected: false,
  calloutAnchor: { x: 0.5, y: 0 },
})
