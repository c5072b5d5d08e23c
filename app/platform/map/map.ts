import { Platform } from "react-native"
import MapView, { Callout, Marker, Polygon } from "react-native-maps"
import type { MapFacility } from "./contract"
import { DrawnMarker } from "./DrawnMarker"
import { hasMaps } from "./hasMaps"

const NoMap = () => null

export const map: MapFacility = {
  MapSurface: hasMaps ? (MapView as MapFacility["MapSurface"]) : NoMap,
  Marker: Platform.OS === "ios" ? DrawnMarker : Marker,
  Callout,
  Polygon,
}

/** Apple's maps have a type that keeps the ground in the background. */
export const QUIET_MAP_TYPE = Platform.OS === "ios" ? "mutedStandard" : undefined
