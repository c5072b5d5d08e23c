/*
 * Picks the marker points inside a region out of all map features, and tells what came and went
 * since the last call. The features are filtered first, a spatial index then finds those in the
 * region, and a ref keeps them for the next scan. The first scan therefore reports each marker
 * found as changed.
 */
import { useCallback, useRef } from "react"
import KDBush from "kdbush"
import type { Region } from "@/platform/map/contract"
import { clusterToViewToken } from "./clusterToViewToken"
import { isMarkerPoint, type MapFeature, type MarkerPoint, type ViewableResult } from "./MapFeature"

const findInView = (features: MapFeature[], region: Region) => {
  const markers = features.filter(isMarkerPoint)
  // KDBush needs the exact count up front, and `finish` must run before `range`.
  const index = new KDBush(markers.length)
  markers.forEach(({ properties: { coordinate } }) => index.add(coordinate.longitude, coordinate.latitude))
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region
  // Yields positions in the order of adding, which index `markers`. Longitude 18 with a delta of 2
  // searches from 17 to 19.
  return index
    .finish()
    .range(
      longitude - longitudeDelta / 2,
      latitude - latitudeDelta / 2,
      longitude + longitudeDelta / 2,
      latitude + latitudeDelta / 2,
    )
    .map((position) => markers[position]!)
}

const without = (markers: MarkerPoint[], others: MarkerPoint[]) => {
  const ids = new Set(others.map(({ id }) => id))
  return markers.filter(({ id }) => !ids.has(id))
}

/** Gives a scan that finds the single markers in view, and what has changed since the scan before. */
export const useViewableItemsScanner = () => {
  const previous = useRef<MarkerPoint[]>([])

  return useCallback((features: MapFeature[], region: Region): ViewableResult => {
    const found = findInView(features, region)
    const appeared = without(found, previous.current).map((marker) => clusterToViewToken(marker, true))
    const vanished = without(previous.current, found).map((marker) => clusterToViewToken(marker, false))
    // Only after both comparisons, which need the older list.
    previous.current = found
    return {
      viewableItems: found.map((marker) => clusterToViewToken(marker, true)),
      changed: [...appeared, ...vanished],
    }
  }, [])
}
