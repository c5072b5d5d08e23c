/*
 * Builds a Lottie animation in code from lists of stops, one list for each piece of paper. Every
 * piece becomes a shape layer of its own that moves along its stops, spins and fades out, and all
 * layers share one end frame.
 */
import type { AnimationObject } from "lottie-react-native"
import { palette } from "@/theme/palette"

type Point = readonly [x: number, y: number]

/** Where a piece is at a frame of the animation. */
export type Stop = { frame: number; at: Point }

const FRAME_RATE = 30
const PIECE: Point = [9, 14]
const SPIN_PER_FRAME = 11

/**
 * Lottie takes colours as parts from 0 to 1: the pairs of hex digits after the "#" are read at 1,
 * 3 and 5, so "ff" becomes 255 / 255 = 1.
 */
const paints = [
  palette.primary[300],
  palette.primary[600],
  palette.secondary[100],
  palette.tertiary[100],
  palette.success[300],
  palette.warning[300],
].map((hex) => [1, 3, 5].map((start) => parseInt(hex.slice(start, start + 2), 16) / 255))

/**
 * In Lottie, "a" tells whether a property has keyframes: 0 for one value, 1 for a list.
 */
const fixed = (value: unknown) => ({ a: 0, k: value })
const animated = (stops: { frame: number; value: readonly number[] }[]) => ({
  a: 1,
  k: stops.map(({ frame, value }) => ({
    t: frame,
    s: value,
    // Quick at first, then slower.
    o: { x: [0.2], y: [0.4] },
    i: { x: [0.7], y: [1] },
  })),
})

/**
 * Needs at least one stop, in order of frames, as the ends of the list set the time span. A piece
 * that ends at frame 50 fades from frame 35.
 */
const createPiece = (stops: Stop[], index: number, end: number) => {
  const first = stops[0]!.frame
  const last = stops.at(-1)!.frame
  // Neighbours turn in opposite directions. Over 50 frames a piece turns by 550 degrees.
  const spin = (index % 2 ? 1 : -1) * SPIN_PER_FRAME * (last - first)
  return {
    ty: 4,
    ip: first,
    op: end,
    st: 0,
    ks: {
      o: animated([
        { frame: last - 15, value: [100] },
        { frame: last, value: [0] },
      ]),
      r: animated([
        { frame: first, value: [index * 40] },
        { frame: last, value: [index * 40 + spin] },
      ]),
      p: animated(stops.map(({ frame, at }) => ({ frame, value: at }))),
      a: fixed([0, 0]),
      s: fixed([100, 100]),
    },
    shapes: [
      {
        ty: "gr",
        it: [
          { ty: "rc", p: fixed([0, 0]), s: fixed(PIECE), r: fixed(2) },
          { ty: "fl", c: fixed([...paints[index % paints.length]!, 1]), o: fixed(100) },
          { ty: "tr", p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100) },
        ],
      },
    ],
  }
}

/** A vector animation of paper pieces, each with the way that it takes. */
export const createConfetti = ([w, h]: Point, pieces: Stop[][]): AnimationObject => {
  // The latest stop of all pieces, so that none is cut off.
  const op = Math.max(...pieces.flat().map(({ frame }) => frame))
  const layers = pieces.map((stops, index) => createPiece(stops, index, op))
  return { v: "5.7.0", fr: FRAME_RATE, ip: 0, op, w, h, assets: [], layers }
}
