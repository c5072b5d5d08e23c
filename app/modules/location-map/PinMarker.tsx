import { createContext, useContext } from "react"
import { MapMarker, type MapMarkerProps } from "@/components/map/marker/MapMarker"

/**
 * Whether the pins show their labels. By this way only the pins in view learn of it: a property would make all of them
 * anew, and the map would group thousands again in the middle of a zoom.
 */
export const ShowLabelsContext = createContext(false)

export const PinMarker = (props: Omit<MapMarkerProps, "showLabel">) => (
  <MapMarker {...props} showLabel={useContext(ShowLabelsContext)} />
)
