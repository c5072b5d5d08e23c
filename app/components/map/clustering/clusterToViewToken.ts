/*
 * Turns a single marker's properties into a view token, whose locationKey is never missing.
 */
import type { MarkerPoint, ViewToken } from "./MapFeature"

export const clusterToViewToken = ({ properties }: MarkerPoint, isViewable: boolean): ViewToken => ({
  identifier: String(properties.identifier),
  isViewable,
  locationKey: properties.locationKey ?? "",
})
