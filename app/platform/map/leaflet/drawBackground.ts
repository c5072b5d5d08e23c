import type * as Leaflet from "leaflet"
import type { LoadedLeaflet } from "./loadLeaflet"
import { places } from "./places"

const LAND = "#FAFAFA"
const BORDER = "#D5DDDD"
const GRID = "#7F9C9C1F"

const PANE = "background"

/** From here on a town is wider than its name. */
const STREET_ZOOM = 12

const toPairs = (ring: number[]) => {
  const pairs: Leaflet.LatLngTuple[] = []
  for (let index = 0; index < ring.length; index += 2) pairs.push([ring[index]!, ring[index + 1]!])
  return pairs
}

/** Land, borders and towns, and a grid by which one sees the map move where there is nothing else. */
export const drawBackground = (map: Leaflet.Map, { leaflet, land }: LoadedLeaflet) => {
  map.createPane(PANE)
  leaflet
    .polygon(
      land.map((ring) => [toPairs(ring)]),
      {
        renderer: leaflet.canvas({ pane: PANE, padding: 0.3 }),
        interactive: false,
        color: BORDER,
        weight: 1,
        fillColor: LAND,
        fillOpacity: 1,
        // Neighbours overlap a little
        fillRule: "nonzero",
      },
    )
    .addTo(map)

  class Grid extends leaflet.GridLayer {
    createTile() {
      const tile = document.createElement("div")
      Object.assign(tile.style, {
        boxSizing: "border-box",
        border: `solid ${GRID}`,
        borderWidth: "1px 0 0 1px",
      })
      return tile
    }
  }
  new Grid({ pane: PANE, tileSize: 128 }).addTo(map)

  drawPlaces(map, leaflet)
}

/** Names towns, the smaller the closer the map comes. */
const drawPlaces = (map: Leaflet.Map, leaflet: typeof Leaflet) => {
  const names = places.map(([name, latitude, longitude, minZoom]) => {
    const icon = leaflet.divIcon({ html: `<span>${name}</span>`, className: "map-place", iconSize: [0, 0] })
    const options = { icon, interactive: false, keyboard: false, pane: PANE }
    return { minZoom, label: leaflet.marker([latitude, longitude], options) }
  })
  const update = () => {
    const zoom = map.getZoom()
    names.forEach(({ minZoom, label }) =>
      zoom >= minZoom && zoom < STREET_ZOOM ? label.addTo(map) : label.remove(),
    )
  }
  map.on("zoomend", update)
  update()
}
