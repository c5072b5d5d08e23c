/** From the left top of the header, 0, to its right bottom, 1. */
type Point = { x: number; y: number }

/**
 * Start and end may lie outside 0 to 1, which puts them beyond the edges of the header.
 */
export type HeaderGradient = {
  start: Point
  end: Point
  locations: readonly [number, number, number]
  colors: readonly [string, string, string]
}

/**
 * Each place belongs to the colour at the same index, so the middle colour is reached at 56
 * percent of the way.
 */
const locations = [0, 0.56, 1] as const

export const successGradient: HeaderGradient = {
  start: { x: 0.09, y: 0.09 },
  end: { x: -0.28, y: 1.55 },
  locations,
  colors: ["#25855A", "#A3E6BC", "#F0FFF4"],
}

export const failureGradient: HeaderGradient = {
  start: { x: 0.06, y: -0.04 },
  end: { x: 1.41, y: 1.68 },
  locations,
  colors: ["#0B0B0D", "#4A5568", "#F7FAFC"],
}

export const errorGradient: HeaderGradient = {
  start: { x: 0.96, y: 0 },
  end: { x: -0.47, y: 1.83 },
  locations,
  colors: ["#B7791F", "#F6E05E", "#FFF5F5"],
}
