import type { ComponentType, RefAttributes } from "react"
import type NativeMapView from "react-native-maps"
import type {
  MapCalloutProps,
  MapMarkerProps,
  MapPolygonProps,
  MapViewProps as NativeMapViewProps,
  Region,
} from "react-native-maps"

export type {
  Details,
  EdgePadding,
  LatLng,
  MapMarkerProps,
  MapPolygonProps,
  MapStyleElement,
  MarkerPressEvent,
  Point,
  Region,
} from "react-native-maps"

/** The properties of the phones' library; browsers heed those that a plain map can. */
export type MapViewProps = Omit<NativeMapViewProps, "region"> & { region?: Region }

/** What a map does on demand. Points are relative to the map's top left corner. */
export type MapHandle = Pick<
  NativeMapView,
  "animateCamera" | "coordinateForPoint" | "fitToCoordinates" | "pointForCoordinate"
>

/** Draws a marker's picture anew, where the map holds it as a picture. */
export type MarkerHandle = { redraw(): void }

export type MapFacility = {
  MapSurface: ComponentType<MapViewProps & RefAttributes<MapHandle>>
  Marker: ComponentType<MapMarkerProps & RefAttributes<MarkerHandle>>
  Callout: ComponentType<MapCalloutProps>
  Polygon: ComponentType<MapPolygonProps>
}
