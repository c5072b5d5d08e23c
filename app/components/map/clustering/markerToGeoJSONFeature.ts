/*
 * Turns a marker element into the GeoJSON point that supercluster groups, with its props but not
 * its children.
 */
import type { MarkerElement } from "./isMarker"
import type { MarkerPoint } from "./MapFeature"

export const markerToGeoJSONFeature = ({ key, props }: MarkerElement, index: number): MarkerPoint => {
  const { children: _, ...properties } = props
  const { latitude, longitude } = props.coordinate
  // The fixed properties follow the spread, so a prop named index cannot replace the marker's
  // place.
  return {
    type: "Feature",
    id: props.locationKey,
    geometry: { type: "Point", coordinates: [longitude, latitude] },
    properties: { ...properties, point_count: 0, key, index },
  }
}
