/*
 * Applies changed properties to a map that already exists, in separate effects, so that a new
 * padding or gesture setting alone doesn't move the map. Nothing happens while `ready` is null.
 */
import { useEffect, useRef } from "react"
import { useEvent } from "@/utils/useEvent"
import type { MapViewProps } from "../contract"
import type { LeafletMap } from "./LeafletContext"
import { NO_PADDING, showBounds, toBounds } from "./view"

/** Keeps the gestures and the region as the properties ask. */
export const useMapSettings = (ready: LeafletMap | null, props: MapViewProps) => {
  const { region, mapPadding = NO_PADDING, scrollEnabled = true, zoomEnabled = true } = props
  const map = ready?.map

  useEffect(() => {
    if (!map) return
    const scrolling = [map.dragging, map.keyboard]
    const zooming = [map.touchZoom, map.scrollWheelZoom, map.doubleClickZoom, map.boxZoom]
    scrolling.forEach((gesture) => (scrollEnabled ? gesture.enable() : gesture.disable()))
    zooming.forEach((gesture) => (zoomEnabled ? gesture.enable() : gesture.disable()))
    // With scrolling off the keyboard handler is off too, so the Tab key passes the map by.
    map.getContainer().tabIndex = scrollEnabled ? 0 : -1
  }, [map, scrollEnabled, zoomEnabled])

  useEffect(() => {
    const attribution = map?.attributionControl.getContainer()
    if (attribution) attribution.style.marginBottom = `${mapPadding.bottom}px`
  }, [map, mapPadding.bottom])

  const showRegion = useEvent(() => {
    if (map && region) showBounds(map, toBounds(region), mapPadding)
  })
  const isFirst = useRef(true)
  useEffect(() => {
    if (!map) return
    // useLeafletMap has placed the map before handing it out, so the first run would repeat that.
    // From then on, changed numbers move the map; a new region object with equal numbers doesn't.
    if (!isFirst.current) showRegion()
    isFirst.current = false
  }, [map, region?.latitude, region?.longitude, region?.latitudeDelta, region?.longitudeDelta, showRegion])
}
