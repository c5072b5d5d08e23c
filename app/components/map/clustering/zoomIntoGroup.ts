import type { LatLng, MapHandle, Region } from "@/platform/map/contract"
import { getWidth } from "./clusterIndex"

/** Leaves room for the labels of the places, which stand above them. */
const EDGE_PADDING = { top: 100, right: 100, bottom: 50, left: 100 }
/** To show all of a group that takes more of the map than this would bring it little closer, or not at all. */
const WIDEST_SHARE = 0.3

const getSpan = (values: number[]) =>
  values.reduce((most, value) => Math.max(most, value)) -
  values.reduce((least, value) => Math.min(least, value))

/** Shows all places of a group, or, where they are spread that far already, comes twice as close to its centre. */
export const zoomIntoGroup = (map: MapHandle, shown: Region, centre: LatLng, places: LatLng[]) => {
  const width = getWidth(shown)
  const height = shown.latitudeDelta
  const isWide =
    getSpan(places.map(({ longitude }) => longitude)) > width * WIDEST_SHARE ||
    getSpan(places.map(({ latitude }) => latitude)) > height * WIDEST_SHARE
  if (!isWide) return map.fitToCoordinates(places, { edgePadding: EDGE_PADDING })

  const corners = [-1, 1].map((side) => ({
    latitude: centre.latitude + (side * height) / 4,
    longitude: centre.longitude + (side * width) / 4,
  }))
  map.fitToCoordinates(corners, {})
}
