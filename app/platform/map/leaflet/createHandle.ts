/*
 * Translates the app's map commands into Leaflet's terms and back. The covered edges are asked for
 * at each call, so a handle made earlier still heeds later padding.
 */
import type { EdgePadding, MapHandle } from "../contract"
import type { LeafletMap } from "./LeafletContext"
import { moveCentre, showBounds } from "./view"

const DEFAULT_DURATION = 500

export const createHandle = ({ leaflet, map }: LeafletMap, getCovered: () => EdgePadding): MapHandle => ({
  animateCamera: ({ center, zoom }, { duration = DEFAULT_DURATION } = {}) => {
    const { lat, lng } = map.getCenter()
    moveCentre(map, center ?? { latitude: lat, longitude: lng }, getCovered(), { zoom, duration })
  },
  fitToCoordinates: (coordinates = [], { edgePadding, animated = true } = {}) => {
    // Without coordinates there are no bounds to show, so the map stays where it is.
    if (!coordinates.length) return
    const bounds = leaflet.latLngBounds(coordinates.map(({ latitude, longitude }) => [latitude, longitude]))
    showBounds(map, bounds, getCovered(), { animate: animated, edgePadding })
  },
  // Leaflet answers at once; the promise is there because `MapHandle` demands one, as in the
  // method below.
  pointForCoordinate: async ({ latitude, longitude }) => {
    const { x, y } = map.latLngToContainerPoint([latitude, longitude])
    return { x, y }
  },
  coordinateForPoint: async ({ x, y }) => {
    const { lat, lng } = map.containerPointToLatLng([x, y])
    return { latitude: lat, longitude: lng }
  },
})
