/*
 * Passes Leaflet's moves and clicks on to the caller's latest callbacks, which are read from a ref
 * so that new properties don't attach the listeners again. A press carries both the coordinate and
 * the pixel position within the container.
 */
import { type RefObject, useEffect } from "react"
import type { LeafletMouseEvent } from "leaflet"
import { useSyncedRef } from "@/utils/useSyncedRef"
import type { EdgePadding, MapViewProps } from "../contract"
import type { LeafletMap } from "./LeafletContext"
import { createPressEvent } from "./createPressEvent"
import { getRegion } from "./view"

/** Tells the caller of moves and presses. Like phones, it reports where the map stands once it is ready. */
export const useMapEvents = (
  ready: LeafletMap | null,
  props: MapViewProps,
  covered: RefObject<EdgePadding>,
) => {
  const latest = useSyncedRef(props)

  useEffect(() => {
    if (!ready) return
    const { map } = ready
    const reportRegion = () => latest.current.onRegionChangeComplete?.(getRegion(map, covered.current), {})
    const press = ({ latlng, containerPoint: { x, y } }: LeafletMouseEvent) => {
      // Sent without an element, this matches no marker, so whichever was selected gives that up.
      map.fire("markerselect")
      const coordinate = { latitude: latlng.lat, longitude: latlng.lng }
      latest.current.onPress?.(createPressEvent({ coordinate, position: { x, y } }))
    }

    map.on("moveend", reportRegion).on("click", press)
    latest.current.onMapReady?.()
    // The first placement came before `ready` was set, so its moveend went unheard here.
    reportRegion()
    return () => {
      map.off("moveend", reportRegion).off("click", press)
    }
  }, [ready, latest, covered])
}
