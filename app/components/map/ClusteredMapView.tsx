/*
 * Draws a map whose nearby markers are merged into count markers. useClusters turns the children
 * into features and keeps them in step with the region; each single marker is drawn as its
 * original child, found by its place in allChildren, and each group as a ClusteredMarker. A press
 * on a group looks up its leaves, asks the caller first and then hands the group to zoomIntoGroup.
 * That path relies on the map handle, which is shared with the caller's ref.
 */
import { forwardRef, memo, useCallback, useRef } from "react"
import type { LatLng, MapHandle } from "@/platform/map/contract"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { ClusteredMarker } from "./clustering/ClusteredMarker"
import { type Cluster, isMarkerPoint, type MarkerPoint } from "./clustering/MapFeature"
import { type ClusteringProps, useClusters } from "./clustering/useClusters"
import { zoomIntoGroup } from "./clustering/zoomIntoGroup"
import { MapView, type MapViewProps } from "./MapView"

const BELOW_MARKERS = -1

/**
 * The clustering props replace those of the same name, so onRegionChangeComplete also receives the
 * markers in view here.
 */
export type ClusteredMapViewProps = Omit<MapViewProps, keyof ClusteringProps> &
  ClusteringProps & {
    /** Called when a count marker is pressed. `preventDefault` keeps the map from zooming into the group. */
    onClusterPress?: (cluster: Cluster, leaves: MarkerPoint[], preventDefault: () => void) => void
  }

const copy = ({ latitude, longitude }: LatLng) => ({ latitude, longitude })

/**
 * GeoJSON puts longitude first: [18.07, 59.33] becomes latitude 59.33 and longitude 18.07.
 */
const toCoordinate = ({ geometry }: Cluster) => ({
  latitude: geometry.coordinates[1]!,
  longitude: geometry.coordinates[0]!,
})

/** A map that groups markers that lie close together, and tells which single ones are in view. */
export const ClusteredMapView = memo(
  forwardRef<MapHandle, ClusteredMapViewProps>((props, ref) => {
    // onRegionChangeComplete stays in rest, but changeRegion is set after it on the map and calls
    // the caller's own.
    const { children, disableClustering, onClusterPress, onClusterUpdate, ...rest } = props
    const { clusters, otherChildren, allChildren, index, region, changeRegion } = useClusters(props)
    // ClusteredMarker ignores a new onPress, so an old handler may live on. Through these refs it
    // still reaches the current index and callback.
    const latestIndex = useSyncedRef(index)
    const latestOnClusterPress = useSyncedRef(onClusterPress)
    const handle = useRef<MapHandle | null>(null)

    // Kept stable, because React clears and sets a callback ref again whenever its identity
    // changes.
    const setHandle = useCallback(
      (value: MapHandle | null) => {
        handle.current = value
        if (typeof ref === "function") ref(value)
        else if (ref) ref.current = value
      },
      [ref],
    )

    const pressCluster = (cluster: Cluster) => {
      const leaves = latestIndex.current.getLeaves(cluster)
      let isPrevented = false
      latestOnClusterPress.current?.(cluster, leaves, () => {
        isPrevented = true
      })
      // The flag is read as soon as the callback returns, so a later preventDefault, such as after
      // an await, comes too late.
      if (isPrevented || !handle.current) return
      const coordinates = leaves.map(({ properties: { coordinate } }) => copy(coordinate))
      zoomIntoGroup(handle.current, region.current, toCoordinate(cluster), coordinates)
    }

    return (
      <MapView {...rest} ref={setHandle} onRegionChangeComplete={changeRegion}>
        {otherChildren}
        {clusters.map((feature) =>
          isMarkerPoint(feature) ? (
            allChildren[feature.properties.index]
          ) : (
            <ClusteredMarker
              key={feature.id}
              coordinate={toCoordinate(feature)}
              entityCount={feature.properties.point_count}
              zIndex={BELOW_MARKERS}
              onPress={() => pressCluster(feature)}
            />
          ),
        )}
      </MapView>
    )
  }),
)
ClusteredMapView.displayName = "ClusteredMapView"
