/*
 * Draws a landscape whose every detail follows from the seed. Each choice hashes the seed with its
 * own suffix, so changing a suffix changes existing pictures. The ridge functions and sun values
 * are worked out once and then used twice, for the SVG and for the colour sampler, which keeps the
 * blurred preview in line with the picture. Positions are shares of the box from 0 to 1, with y
 * growing downwards, until they are written as pixels.
 */
import { mix, rgb } from "./colours"
import type { Drawing } from "./Drawing"
import { between, pick } from "./pick"

const WIDTH = 1200
const HEIGHT = 675

/** Sky from top to horizon, sun, and three ridges from far to near. */
const palettes = [
  ["#1b2a6b", "#f4978e", "#ffe8d6", "#8d6a9f", "#5b3f78", "#2d1e4f"],
  ["#0b7a75", "#d7f9f1", "#fff3b0", "#5fb49c", "#2f8f83", "#145c57"],
  ["#ff7b54", "#ffe0a3", "#ffffff", "#e56b6f", "#b5446e", "#6d2e58"],
  ["#10204a", "#3ddbb4", "#f1fff9", "#2a5d7c", "#1a3f60", "#0c2340"],
  ["#5aa9e6", "#e3f4ff", "#fff6c9", "#9cc5a1", "#5f9d78", "#2f6b52"],
  ["#6a4c93", "#f7c1d9", "#fff1e6", "#c06c9b", "#8a4a86", "#4b2a63"],
  ["#f9a03f", "#fff0d1", "#ffffff", "#f2784b", "#c8553d", "#7c2f2b"],
  ["#274690", "#b8d8ff", "#ffffff", "#7a9ed0", "#4a72b0", "#1f3f73"],
] as const

/**
 * Returns the height of the ridge line at x. Later ridges lie lower, around 0.52, 0.67 and 0.82,
 * and so in front. The second, faster sine adds smaller bumps a third as high.
 */
const ridgeOf = (seed: string, index: number) => {
  const base = 0.52 + index * 0.15
  const height = between(`${seed} height ${index}`, 0.03, 0.1)
  const waves = between(`${seed} waves ${index}`, 1.2, 3.2)
  const phase = between(`${seed} phase ${index}`, 0, 2 * Math.PI)
  return (x: number) =>
    base - height * Math.sin(waves * Math.PI * x + phase) - (height / 3) * Math.sin(waves * 7 * x + phase * 3)
}

/**
 * Walks the line in 48 steps of 25 pixels, then closes the shape along the bottom edge so that it
 * can be filled.
 */
const ridgePath = (ridge: (x: number) => number) => {
  const points = Array.from({ length: 49 }, (_, index) => {
    const x = index / 48
    return `${Math.round(x * WIDTH)} ${Math.round(ridge(x) * HEIGHT)}`
  })
  return `M0 ${HEIGHT}L${points.join("L")}L${WIDTH} ${HEIGHT}Z`
}

/** A wide picture for covers and banners: hills under a low sun. */
export const drawLandscape = (seed: string): Drawing => {
  // Relies on the order within a palette: three single colours, then the hills from far to near.
  const [top, horizon, sun, ...hills] = pick(`${seed} palette`, palettes)
  const sunX = between(`${seed} sun x`, 0.18, 0.82)
  const sunY = between(`${seed} sun y`, 0.2, 0.46)
  const radius = between(`${seed} sun size`, 0.09, 0.16)
  const ridges = hills.map((_, index) => ridgeOf(seed, index))

  return {
    width: WIDTH,
    height: HEIGHT,
    content:
      `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/>` +
      `<stop offset=".7" stop-color="${horizon}"/></linearGradient>` +
      `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>` +
      `<circle cx="${Math.round(sunX * WIDTH)}" cy="${Math.round(sunY * HEIGHT)}" ` +
      `r="${Math.round(radius * HEIGHT)}" fill="${sun}" fill-opacity=".9"/>` +
      ridges.map((ridge, index) => `<path d="${ridgePath(ridge)}" fill="${hills[index]}"/>`).join(""),
    sample: (x, y) => {
      // Ridges are painted from far to near, so the last one whose line lies above the point is
      // the one that shows.
      const nearest = ridges.findLastIndex((ridge) => y > ridge(x))
      if (nearest >= 0) return rgb(hills[nearest]!)
      // The radius is a share of the height, so the horizontal distance is stretched by 1200 / 675
      // to keep the sun round.
      const inSun = Math.hypot(((x - sunX) * WIDTH) / HEIGHT, y - sunY) < radius
      // Dividing by 0.7 matches the gradient's second stop: the horizon colour is reached there
      // and holds below it.
      return inSun ? rgb(sun) : mix(rgb(top), rgb(horizon), Math.min(1, y / 0.7))
    },
  }
}
