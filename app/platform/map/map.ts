import { Platform } from "react-native"
import MapView, { Callout, Polygon } from "react-native-maps"
import type { MapFacility } from "./contract"
import { DrawnMarker } from "./DrawnMarker"
import { FlatMarker } from "./FlatMarker"
import { hasMaps } from "./hasMaps"

const NoMap = () => null

export const map: MapFacility = {
  MapSurface: hasMaps ? (MapView as MapFacility["MapSurface"]) : NoMap,
  Marker: Platform.OS === "ios" ? DrawnMarker : FlatMarker,
  Callout,
  Polygon,
}

/** Apple's maps have a type that keeps the ground in the background. */
export const QUIET_MAP_TYPE = Platform.OS === "ios" ? "mutedStandard" : undefined
