import type { ReactNode } from "react"
import type { MapFeature } from "./MapFeature"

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

export const clusterReducer = (state: ClusterState, action: ClusterAction): ClusterState => {
  switch (action.type) {
    case "changeRegion":
      return { ...state, clusters: action.payload.clusters }
    case "disableCluster":
      return { clusters: [], otherChildren: action.payload.children }
    case "updateCluster":
      return { clusters: action.payload.clusters, otherChildren: action.payload.children }
    default:
      throw new Error(`Unknown cluster action: ${(action as ClusterAction).type}`)
  }
}
