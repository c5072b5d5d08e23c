import type { LatLng } from "@/platform/map/contract"

/** Coordinates in the order drawn, the first one repeated at the end. */
export type Area = LatLng[]

/** The easternmost corner; the first of them, where there are several. */
export const getEasternmost = (area: Area) =>
  area.reduce((east, corner) => (corner.longitude > east.longitude ? corner : east))
