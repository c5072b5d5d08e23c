import type * as Leaflet from "leaflet"
import type { LoadedLeaflet } from "./loadLeaflet"

const LAND = "#FAFAFA"
const BORDER = "#D5DDDD"
const GRID = "#7F9C9C1F"

const toPairs = (ring: number[]) => {
  const pairs: Leaflet.LatLngTuple[] = []
  for (let index = 0; index < ring.length; index += 2) pairs.push([ring[index]!, ring[index + 1]!])
  return pairs
}

/** Land and borders, and a fine grid by which one sees the map move and grow where there is nothing else. */
export const drawBackground = (map: Leaflet.Map, { leaflet, land }: LoadedLeaflet) => {
  leaflet
    .polygon(
      land.map((ring) => [toPairs(ring)]),
      {
        renderer: leaflet.canvas({ pane: "tilePane", padding: 0.3 }),
        interactive: false,
        color: BORDER,
        weight: 1,
        fillColor: LAND,
        fillOpacity: 1,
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
  new Grid({ tileSize: 128 }).addTo(map)
}
