import type { MarkerPoint } from "@/components/map/clustering/MapFeature"

/** Whether no zoom would ever tell the markers apart. */
export const isOneSpot = (markers: readonly MarkerPoint[]) => {
  const first = markers[0]?.properties.coordinate
  return markers.every(
    ({ properties: { coordinate } }) =>
      coordinate.latitude === first?.latitude && coordinate.longitude === first.longitude,
  )
}
