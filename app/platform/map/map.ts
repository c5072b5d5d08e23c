import { Platform } from "react-native"
import MapView, { Callout, Marker, Polygon } from "react-native-maps"
import type { MapFacility } from "./contract"

export const map: MapFacility = { MapSurface: MapView as MapFacility["MapSurface"], Marker, Callout, Polygon }

/** Apple's maps have a type that keeps the ground in the background. */
export const QUIET_MAP_TYPE = Platform.OS === "ios" ? "mutedStandard" : undefined
