/*
 * Turns the map's children into an index of points and keeps the features to draw in reducer
 * state. New children are clustered for the last known region, and a move of the map clusters the
 * same index for the new region. Both paths pass their clusters to one scanner, whose result goes
 * to the caller. The region lives in a ref, so that writing it causes no render.
 */
import { Children, type ReactNode, useEffect, useLayoutEffect, useMemo, useReducer, useRef } from "react"
import type { Details, Region } from "@/platform/map/contract"
import { DEFAULT_REGION } from "@/theme/mapDefaults"
import { clusterReducer, getInitialState } from "./clusterReducer"
import { createClusterIndex } from "./clusterIndex"
import { isMarker } from "./isMarker"
import type { ViewableResult } from "./MapFeature"
import { markerToGeoJSONFeature } from "./markerToGeoJSONFeature"
import { useViewableItemsScanner } from "./useViewableItemsScanner"

export type ClusteringProps = {
  children?: ReactNode
  disableClustering?: boolean
  region?: Region
  initialRegion?: Region
  /** Called after each clustering of new children. */
  onClusterUpdate?: (result: ViewableResult) => void
  /** Called after each move of the map. */
  onRegionChangeComplete?: (region: Region, details: Details & ViewableResult) => void
}

/** Groups the map's markers for the region that it shows. */
export const useClusters = (props: ClusteringProps) => {
  const { children, disableClustering = false, onClusterUpdate, onRegionChangeComplete } = props
  // The region props count only at the first render; after that, changeRegion alone moves this
  // value.
  const region = useRef(props.region ?? props.initialRegion ?? DEFAULT_REGION)
  const [state, dispatch] = useReducer(clusterReducer, undefined, getInitialState)
  const scan = useViewableItemsScanner()
  // toArray drops null and boolean children, so places are counted among those that remain.
  const allChildren = useMemo(() => Children.toArray(children), [children])
  // With a polygon, marker A and marker B as children, the points get index 1 and 2, and
  // allChildren[1] is A again.
  const index = useMemo(
    () =>
      createClusterIndex(
        allChildren.flatMap((child, position) =>
          isMarker(child) ? [markerToGeoJSONFeature(child, position)] : [],
        ),
      ),
    [allChildren],
  )

  // Before the new children are painted: the clusters know them by their places
  useLayoutEffect(() => {
    // Every child, markers included, is then drawn as it is, and neither the scan nor
    // onClusterUpdate runs.
    if (disableClustering) return dispatch({ type: "disableCluster", payload: { children: allChildren } })

    const clusters = index.getClusters(region.current)
    const others = allChildren.filter((child) => !isMarker(child))
    dispatch({ type: "updateCluster", payload: { clusters, children: others } })
    // A callback that is new at each render of the parent makes this effect run again each time.
    onClusterUpdate?.(scan(clusters, region.current))
  }, [allChildren, disableClustering, onClusterUpdate, index, scan])

  // The cleanup calls off bands still waiting when the index is replaced or the map goes away.
  useEffect(() => index.loadAhead(), [index])

  const changeRegion = (newRegion: Region | undefined, details: Details) => {
    if (!newRegion) return
    const clusters = disableClustering ? [] : index.getClusters(newRegion)
    dispatch({ type: "changeRegion", payload: { clusters } })
    // Set before the callback, so a caller's handler already finds the new region here.
    region.current = newRegion
    // The scan result is spread last and wins over fields of the same name in details.
    onRegionChangeComplete?.(newRegion, { ...details, ...scan(clusters, newRegion) })
  }

  return { ...state, allChildren, index, region, changeRegion }
}
