/*
 * Puts a div on the map as a Leaflet marker and returns it together with its selection and a press
 * function. Selection runs over the map itself: a press fires `markerselect` with the marker's own
 * div, the mounted markers compare it with theirs, and so choosing one clears the others. Changed
 * coordinates and stacking are passed on to the existing marker instead of making a new one.
 */
import { useEffect, useLayoutEffect, useState } from "react"
import { StyleSheet } from "react-native"
import type { LeafletEvent, Marker as LeafletMarker } from "leaflet"
import { useEvent } from "@/utils/useEvent"
import type { MapMarkerProps } from "../contract"
import { createPressEvent } from "./createPressEvent"
import { useLeaflet } from "./LeafletContext"

// Leaflet orders markers by their latitude in pixels; these steps are larger than any map.
const STYLE_STEP = 1e4
const LAYER_STEP = 1e8

/**
 * A zIndex of 2 with a style zIndex of 3 gives 200,030,000; while selected, the same marker counts
 * as 5 and gets 500,030,000.
 */
const getZIndexOffset = ({ zIndex = 0, style }: MapMarkerProps, isSelected: boolean) =>
  (isSelected ? 5 : zIndex) * LAYER_STEP + (StyleSheet.flatten(style)?.zIndex ?? 0) * STYLE_STEP

/** Places an element on the map. At most one marker of a map is selected; its callout shows. */
export const useLeafletMarker = (props: MapMarkerProps) => {
  const { latitude, longitude } = props.coordinate
  const { leaflet, map } = useLeaflet()
  const [element] = useState(() => document.createElement("div"))
  const [marker, setMarker] = useState<LeafletMarker | null>(null)
  const [isSelected, setIsSelected] = useState(false)

  const press = () => {
    const { coordinate, identifier = "", onPress } = props
    const { x, y } = map.latLngToContainerPoint([coordinate.latitude, coordinate.longitude])
    map.fire("markerselect", { element })
    onPress?.(createPressEvent({ action: "marker-press", id: identifier, coordinate, position: { x, y } }))
  }

  const pressLatest = useEvent(press)
  // Read through useEvent, the coordinates are no dependency of the effect below, so a move
  // doesn't remove and add the marker again.
  const getPlace = useEvent(() => leaflet.latLng(latitude, longitude))
  useLayoutEffect(() => {
    // The empty class name drops Leaflet's default white box, and the zero size puts the box's
    // corner at the coordinate.
    const icon = leaflet.divIcon({ html: element, className: "", iconSize: [0, 0] })
    const added = leaflet
      .marker(getPlace(), { icon, keyboard: false })
      .addTo(map)
      .on("click", () => pressLatest())
    const select = (event: LeafletEvent & { element?: HTMLElement }) =>
      setIsSelected(event.element === element)
    map.on("markerselect", select)
    setMarker(added)
    return () => {
      // The focus would fall back to the start of the page
      if (element.contains(document.activeElement)) map.getContainer().focus({ preventScroll: true })
      map.off("markerselect", select)
      added.remove()
    }
  }, [element, getPlace, leaflet, map, pressLatest])

  useEffect(() => {
    marker?.setLatLng([latitude, longitude])
  }, [marker, latitude, longitude])

  const zIndexOffset = getZIndexOffset(props, isSelected)
  useEffect(() => {
    marker?.setZIndexOffset(zIndexOffset)
  }, [marker, zIndexOffset])

  return { element, isSelected, press }
}
