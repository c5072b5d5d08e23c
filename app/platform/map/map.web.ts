/*
 * Gathers the Leaflet components into the map object that MapFacility describes, with no quiet map
 * type.
 */
import type { MapFacility } from "./contract"
import { Callout } from "./leaflet/Callout"
import { MapSurface } from "./leaflet/MapSurface"
import { Marker } from "./leaflet/Marker"
import { Polygon } from "./leaflet/Polygon"

export const map: MapFacility = { MapSurface, Marker, Callout, Polygon }

export const QUIET_MAP_TYPE = undefined
