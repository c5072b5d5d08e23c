/*
 * Builds a Lottie animation in code, as the object its player reads. Twenty star layers and a glow
 * share `drawShape` for their common frame, and `fixed` and `animated` wrap each value as constant
 * or keyframed. The glow is the last layer because Lottie draws earlier layers on top. At 60
 * frames a second, 301 frames last about five seconds.
 */
import type { AnimationObject } from "lottie-react-native"

const SIZE = 512
const CENTRE = [SIZE / 2, SIZE / 2]
const FRAME_RATE = 60
const FRAME_COUNT = 301
const STAR_COUNT = 20
/**
 * In frames, like the life of a star. The last one starts at 19 * 8 = 152 and is gone at 272,
 * before the animation ends.
 */
const STAR_INTERVAL = 8
const STAR_LIFE = 120
const GLOW_RADIUS = 256
/** Turns by this much never meet again, so that the stars spread evenly. */
const GOLDEN_ANGLE = 2.4

const WARM_WHITE = [1, 0.95, 0.78]
const GOLD = [0.98, 0.7, 0.2]

/**
 * Stops must be given in the order of their frames.
 */
type Stop = [frame: number, value: number[]]

/**
 * In Lottie's format, `a` tells whether `k` holds one value or a list of keyframes.
 */
const fixed = (value: unknown) => ({ a: 0, k: value })
const animated = (...stops: Stop[]) => ({
  a: 1,
  k: stops.map(([frame, value]) => ({
    t: frame,
    s: value,
    o: { x: [0.3], y: [0.3] },
    i: { x: [0.6], y: [1] },
  })),
})

/**
 * `transform` is spread last, so a star can replace the fixed rotation. The group's own transform,
 * the `tr` item, closes its list and changes nothing here.
 */
const drawShape = (start: number, transform: object, ...shapes: object[]) => ({
  ty: 4,
  ip: start,
  op: FRAME_COUNT,
  st: 0,
  ks: { a: fixed([0, 0]), r: fixed(0), ...transform },
  shapes: [
    {
      ty: "gr",
      it: [
        ...shapes,
        { ty: "tr", p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100) },
      ],
    },
  ],
})

const createStar = (_: unknown, index: number) => {
  const start = index * STAR_INTERVAL
  const angle = index * GOLDEN_ANGLE
  // The remainders scatter the stars without randomness, so each build is the same. Star 1 reaches
  // 205 + 50 * 0.618 = 235.9, and none gets to 255, which keeps their centres within 256 of the
  // middle.
  const reach = 205 + 50 * ((index * 0.618) % 1)
  const size = 12 + 12 * ((index * 0.7548) % 1)
  const at = (distance: number) => [
    CENTRE[0]! + distance * Math.cos(angle),
    CENTRE[1]! + distance * Math.sin(angle),
  ]
  // A star drifts from half its reach to the whole, turning by 90 degrees. It grows for 40 frames
  // and shrinks for 80, and its final scale of 0 hides it while the layer lives on.
  return drawShape(
    start,
    {
      p: animated([start, at(reach * 0.5)], [start + STAR_LIFE, at(reach)]),
      s: animated([start, [0, 0]], [start + STAR_LIFE / 3, [100, 100]], [start + STAR_LIFE, [0, 0]]),
      r: animated([start, [0]], [start + STAR_LIFE, [90]]),
      o: fixed(100),
    },
    {
      ...{ ty: "sr", sy: 1, pt: fixed(4), p: fixed([0, 0]), r: fixed(0) },
      ...{ ir: fixed(size / 3), is: fixed(0), or: fixed(size), os: fixed(0) },
    },
    { ty: "fl", c: fixed([...WARM_WHITE, 1]), o: fixed(100) },
  )
}

/**
 * Swells to full size by frame 40, then shrinks and dims slightly until the last frame, 300.
 */
const glow = drawShape(
  0,
  {
    p: fixed(CENTRE),
    s: animated([0, [20, 20]], [40, [100, 100]], [FRAME_COUNT - 1, [90, 90]]),
    o: animated([0, [0]], [25, [100]], [FRAME_COUNT - 1, [70]]),
  },
  { ty: "el", p: fixed([0, 0]), s: fixed([2 * GLOW_RADIUS, 2 * GLOW_RADIUS]) },
  {
    ...{ ty: "gf", t: 2, o: fixed(100), s: fixed([0, 0]), e: fixed([GLOW_RADIUS, 0]) },
    // Three colours, each after its place, and then how opaque each of them is.
    g: { p: 3, k: fixed([0, ...WARM_WHITE, 0.7, ...GOLD, 1, ...GOLD, 0, 1, 0.7, 0.8, 1, 0]) },
  },
)

/** Stars that come out one after another around a warm light. */
export const createLightBurst = (): AnimationObject => ({
  ...{ v: "4.8.0", fr: FRAME_RATE, ip: 0, op: FRAME_COUNT, w: SIZE, h: SIZE, assets: [] },
  layers: [...Array.from({ length: STAR_COUNT }, createStar), glow],
})
