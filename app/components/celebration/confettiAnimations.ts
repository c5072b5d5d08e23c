import { createConfetti, type Stop } from "./createConfetti"

const BURST_SIZE = 400
const RAIN_WIDTH = 390
const RAIN_HEIGHT = 844
/** Turns by this much never meet again, so that the pieces spread evenly. */
const GOLDEN_ANGLE = 2.4

/** Spread evenly between 0 and 1, but in no order that one could see. */
const scatter = (index: number, step: number) => (index * step) % 1

const burstPiece = (_: unknown, index: number): Stop[] => {
  const middle = BURST_SIZE / 2
  const reach = 60 + 110 * scatter(index, 0.618)
  const x = middle + reach * Math.cos(index * GOLDEN_ANGLE)
  const y = middle + reach * Math.sin(index * GOLDEN_ANGLE)
  return [
    { frame: 0, at: [middle, middle] },
    { frame: 20, at: [x, y] },
    { frame: 50, at: [x, y + 60] },
  ]
}

const rainPiece = (_: unknown, index: number): Stop[] => {
  const start = Math.round(30 * scatter(index, 0.618))
  const x = RAIN_WIDTH * scatter(index, 0.7548)
  return [
    { frame: start, at: [x, -20] },
    { frame: start + 60, at: [x + 30 * Math.sin(index), RAIN_HEIGHT + 20] },
  ]
}

/** Flies apart from the middle of a square. */
export const confettiBurst = createConfetti([BURST_SIZE, BURST_SIZE], Array.from({ length: 32 }, burstPiece))

/** Falls over a whole screen. */
export const confettiRain = createConfetti([RAIN_WIDTH, RAIN_HEIGHT], Array.from({ length: 70 }, rainPiece))
