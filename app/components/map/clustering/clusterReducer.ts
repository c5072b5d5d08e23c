import type { ReactNode } from "react"
import { isMarkerPoint, type MapFeature } from "./MapFeature"

export type ClusterState = {
  /** The count markers and single markers to draw. */
  clusters: MapFeature[]
  /** The children that are drawn as they are. */
  otherChildren: ReactNode[]
}

export type ClusterAction =
  | { type: "changeRegion"; payload: { clusters: MapFeature[] } }
  | { type: "disableCluster"; payload: { children: ReactNode[] } }
  | { type: "updateCluster"; payload: { clusters: MapFeature[]; children: ReactNode[] } }

export const getInitialState = (): ClusterState => ({ clusters: [], otherChildren: [] })

const getKey = (feature: MapFeature) => (isMarkerPoint(feature) ? feature.properties.key : feature.id)

/** New features come last: Android's map loses track of those in whose places it is given others. */
const keepPlaces = (before: MapFeature[], now: MapFeature[]) => {
  const features = new Map(now.map((feature) => [getKey(feature), feature]))
  const keys = new Set([...before.map(getKey), ...features.keys()])
  return [...keys].flatMap((key) => features.get(key) ?? [])
}

export const clusterReducer = (state: ClusterState, action: ClusterAction): ClusterState => {
  switch (action.type) {
    case "changeRegion":
      return { ...state, clusters: keepPlaces(state.clusters, action.payload.clusters) }
    case "disableCluster":
      return { clusters: [], otherChildren: action.payload.children }
    case "updateCluster":
      return {
        clusters: keepPlaces(state.clusters, action.payload.clusters),
        otherChildren: action.payload.children,
      }
    default:
      throw new Error(`Unknown cluster action: ${(action as ClusterAction).type}`)
  }
}
