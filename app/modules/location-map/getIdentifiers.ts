/*
 * Lists the identifiers of the markers in their order, without those that have none; an owner with
 * several markers appears several times.
 */
import type { MarkerPoint } from "@/components/map/clustering/MapFeature"
import { isNotNull } from "@/utils/isNotNull"

export const getIdentifiers = (markers: readonly MarkerPoint[]) =>
  markers.map(({ properties }) => properties.identifier).filter(isNotNull)
