import type { Key } from "react"
import type { AnyProps, ClusterFeature, PointFeature } from "supercluster"
import type { LatLng } from "@/platform/map/contract"

/** What a marker must carry to be clustered. Any other property of the marker comes along. */
export type MarkerProperties = {
  point_count: 0
  key: Key | null
  /** The marker's place among the map's children. */
  index: number
  coordinate: LatLng
  locationKey?: string
  identifier?: string
}

export type MarkerPoint = PointFeature<MarkerProperties>

export type Cluster = ClusterFeature<AnyProps> & {
  /** The level at which its markers form this group. */
  zoom: number
}

export type MapFeature = MarkerPoint | Cluster

export const isMarkerPoint = (feature: MarkerPoint | ClusterFeature<AnyProps>): feature is MarkerPoint =>
  feature.properties.point_count === 0

export type ViewToken = { identifier: string; isViewable: boolean; locationKey: string }

export type ViewableResult = {
  /** All single markers in view. */
  viewableItems: ViewToken[]
  /** Those that came into view since the last scan, then those that left it. */
  changed: ViewToken[]
}
