/*
 * Converts between regions, which are a centre and spans in degrees, and Leaflet's bounds and
 * views. Covered edges are in pixels: showBounds turns them into padding, getRegion measures
 * inside them, and moveCentre shifts the centre by half their difference.
 */
import type * as Leaflet from "leaflet"
import type { EdgePadding, LatLng, Region } from "../contract"

export const NO_PADDING = { top: 0, right: 0, bottom: 0, left: 0 }

/** Degrees of longitude repeat, those of latitude end where the map does. */
const MAX_LATITUDE = 85

const clamp = (latitude: number) => Math.max(-MAX_LATITUDE, Math.min(MAX_LATITUDE, latitude))

/**
 * Latitude 80 with a delta of 20 gives 70 to 85 instead of 90, while longitude 170 with a delta of
 * 40 runs on to 190.
 */
export const toBounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  [
    [clamp(latitude - latitudeDelta / 2), longitude - longitudeDelta / 2],
    [clamp(latitude + latitudeDelta / 2), longitude + longitudeDelta / 2],
  ] satisfies Leaflet.LatLngBoundsLiteral

const add = (one: EdgePadding, other: EdgePadding): EdgePadding => ({
  top: one.top + other.top,
  right: one.right + other.right,
  bottom: one.bottom + other.bottom,
  left: one.left + other.left,
})

/** Shows all of the bounds in the part of the map that nothing covers. */
export const showBounds = (
  map: Leaflet.Map,
  bounds: Leaflet.LatLngBoundsExpression,
  covered: EdgePadding,
  { animate = false, edgePadding = NO_PADDING } = {},
) => {
  const { top, right, bottom, left } = add(covered, edgePadding)
  map.fitBounds(bounds, {
    animate: animate && !prefersReducedMotion(),
    paddingTopLeft: [left, top],
    paddingBottomRight: [right, bottom],
  })
}

/** The region in the part of the map that nothing covers. */
export const getRegion = (map: Leaflet.Map, { top, right, bottom, left }: EdgePadding): Region => {
  const { x, y } = map.getSize()
  const northWest = map.containerPointToLatLng([left, top])
  const southEast = map.containerPointToLatLng([x - right, y - bottom])
  // Taken from pixels, as the projection stretches latitudes and their mean would lie elsewhere. A
  // width of 400 with 100 covered at the right puts x at 150.
  const centre = map.containerPointToLatLng([(left + x - right) / 2, (top + y - bottom) / 2])
  return {
    latitude: centre.lat,
    longitude: centre.lng,
    latitudeDelta: northWest.lat - southEast.lat,
    longitudeDelta: southEast.lng - northWest.lng,
  }
}

export const moveCentre = (
  map: Leaflet.Map,
  { latitude, longitude }: LatLng,
  { top, right, bottom, left }: EdgePadding,
  { zoom = map.getZoom(), duration }: { zoom?: number; duration: number },
) => {
  // With 300 pixels covered at the bottom, the map's centre goes 150 below the point, which then
  // shows in the middle of the free part.
  const middle = map.project([latitude, longitude], zoom).add([(right - left) / 2, (bottom - top) / 2])
  const animate = duration > 0 && !prefersReducedMotion()
  // Leaflet takes seconds: a duration of 500 becomes 0.5.
  map.setView(map.unproject(middle, zoom), zoom, { animate, duration: duration / 1000 })
}

const prefersReducedMotion = () => matchMedia("(prefers-reduced-motion: reduce)").matches
