/*
 * Loads Leaflet, builds a map in the container's element and hands it out as `ready` once the
 * element has a width and a height. That first size sets off a fixed order: measure, place, draw
 * the background and the streets, then publish. Until then `ready` stays null, and the hooks that
 * take it do nothing. A failed start is reported and tried again after a delay, while `fault`
 * carries what mending the code loading has answered.
 */
import type { Map } from "leaflet"
import { type RefObject, useEffect, useState } from "react"
import { codeLoading } from "@/platform/codeLoading/codeLoading"
import type { CodeFault } from "@/platform/codeLoading/contract"
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { useEvent } from "@/utils/useEvent"
import type { MapViewProps, Region } from "../contract"
import { drawBackground } from "./drawBackground"
import { drawStreets } from "./drawStreets"
import type { LeafletMap } from "./LeafletContext"
import { loadLeaflet } from "./loadLeaflet"
import { NO_PADDING, showBounds, toBounds } from "./view"

/**
 * When the caller names no region, this shows latitudes -20 to 80 and longitudes -100 to 100.
 */
const WORLD: Region = { latitude: 30, longitude: 0, latitudeDelta: 100, longitudeDelta: 200 }
const RETRY_DELAY = 3000
const ZOOM = { minZoom: 1, maxZoom: 20 }
const WORLD_EDGES = { northEast: [85, 540], southWest: [-85, -540] } as const

/** Makes the map in the container once its code has loaded and the container has a size. */
export const useLeafletMap = (container: RefObject<HTMLDivElement | null>, props: MapViewProps) => {
  const [ready, setReady] = useState<LeafletMap | null>(null)
  const [fault, setFault] = useState<CodeFault>()

  const place = useEvent((map: Map) =>
    showBounds(map, toBounds(props.region ?? props.initialRegion ?? WORLD), props.mapPadding ?? NO_PADDING),
  )

  useEffect(() => {
    const element = container.current
    if (!element) return
    let cleanUp = () => {}
    // Loading can outlast the component: a load that ends late must neither build a map nor plan
    // another try.
    let isGone = false

    const start = async () => {
      try {
        const loaded = await loadLeaflet()
        if (isGone) return
        const { leaflet } = loaded
        const map = leaflet.map(element, {
          ...ZOOM,
          zoomControl: false,
          zoomSnap: 0,
          maxBounds: [[...WORLD_EDGES.southWest], [...WORLD_EDGES.northEast]],
          wheelPxPerZoomLevel: 120,
        })
        map.attributionControl.setPrefix(false)
        let isPlaced = false
        const observer = new ResizeObserver(() => {
          if (!element.clientWidth || !element.clientHeight) return
          map.invalidateSize({ animate: false })
          // Later sizes just refresh Leaflet's measurements; placing the map again would undo the
          // user's own moves.
          if (isPlaced) return
          isPlaced = true
          place(map)
          drawBackground(map, loaded)
          drawStreets(map, leaflet)
          setReady({ leaflet, map })
        })
        observer.observe(element)
        cleanUp = () => {
          observer.disconnect()
          map.remove()
        }
      } catch (error) {
        if (isGone) return
        crashReporter.reportError(error, "Failed to load the map")
        const retry = setTimeout(start, RETRY_DELAY)
        // Set before the await below, so that unmounting during the mending still cancels the
        // retry.
        cleanUp = () => clearTimeout(retry)
        setFault(await codeLoading.mend())
      }
    }
    void start()

    return () => {
      isGone = true
      cleanUp()
    }
  }, [container, place])

  return { ready, fault }
}
