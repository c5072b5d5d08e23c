import type * as Leaflet from "leaflet"
import { MAP_TILES_ATTRIBUTION, MAP_TILES_URL } from "@/config/mapTiles"
import { readReachability, subscribeToReachability } from "@/platform/network/reachability"

/** Closer than this, servers have no pictures of their own. */
const MAX_TILE_ZOOM = 19

/** Lays the streets over the background, which shows wherever they are missing. */
export const drawStreets = (map: Leaflet.Map, leaflet: typeof Leaflet) => {
  const streets = leaflet.tileLayer(MAP_TILES_URL, {
    attribution: MAP_TILES_ATTRIBUTION,
    maxZoom: map.getMaxZoom(),
    maxNativeZoom: MAX_TILE_ZOOM,
    // Public servers refuse pages that don't say where they come from, whatever the page's own policy
    referrerPolicy: "strict-origin-when-cross-origin",
  })

  let isIncomplete = false
  streets.on("tileerror", () => (isIncomplete = true))
  const stop = subscribeToReachability(() => {
    if (!isIncomplete || !readReachability()) return
    isIncomplete = false
    streets.redraw()
  })
  map.on("unload", stop)

  streets.addTo(map)
}
