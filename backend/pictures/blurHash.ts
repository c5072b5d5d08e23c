/** Red, green and blue from 0 to 255 at a point whose coordinates run from 0 to 1. */
export type Sampler = (x: number, y: number) => [number, number, number]

/**
 * The place of a character in this string is its value, so the order must stay as it is.
 */
const DIGITS = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~"
const COLUMNS = 4
const ROWS = 3
const GRID = 24

/**
 * Writes the highest digit first and pads to the given length: 100 in two digits is 1 × 83 + 17,
 * which gives "1H".
 */
const base83 = (value: number, length: number) =>
  Array.from({ length }, (_, index) => DIGITS[Math.floor(value / 83 ** (length - index - 1)) % 83]).join("")

/**
 * Undoes the sRGB curve, because colours can be averaged as light only on a linear scale; toSrgb
 * goes the other way.
 */
const toLinear = (value: number) => {
  const share = value / 255
  return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4
}

const toSrgb = (value: number) => {
  const share = Math.min(1, Math.max(0, value))
  return Math.round(255 * (share <= 0.0031308 ? share * 12.92 : 1.055 * share ** (1 / 2.4) - 0.055))
}

/**
 * Roots stretch small values, so faint differences get more of the few steps available.
 */
const signedRoot = (value: number) => Math.sign(value) * Math.sqrt(Math.abs(value))

/** How much each point across or down the grid counts for a wave. */
const waves = Array.from({ length: COLUMNS }, (_wave, wave) =>
  Array.from({ length: GRID }, (_point, point) => Math.cos(Math.PI * wave * ((point + 0.5) / GRID))),
)

/**
 * Maps -1 to 1 onto 0 to 18, with 9 for zero: 1 gives 18.5, rounded down to 18, and -1 gives 0.5,
 * rounded down to 0.
 */
const clampedIndex = (value: number) => Math.min(18, Math.max(0, Math.floor(value * 9 + 9.5)))

/** The short text from which the app draws a blurred picture until the real one has loaded. */
export const blurHash = (sample: Sampler) => {
  const factors = Array.from({ length: COLUMNS * ROWS }, () => [0, 0, 0] as [number, number, number])

  for (let row = 0; row < GRID; row++) {
    for (let column = 0; column < GRID; column++) {
      const colour = sample((column + 0.5) / GRID, (row + 0.5) / GRID).map(toLinear)
      factors.forEach((factor, index) => {
        const weight = waves[index % COLUMNS]![column]! * waves[(index / COLUMNS) | 0]![row]!
        // The first wave is 1 everywhere, so its sum over the 576 points is the plain average; the
        // other waves count double.
        const scale = (index === 0 ? 1 : 2) / GRID ** 2
        for (let channel = 0; channel < 3; channel++) factor[channel]! += colour[channel]! * weight * scale
      })
    }
  }

  const [average, ...details] = factors
  const strongest = Math.max(...details.flat().map(Math.abs))
  // A strongest factor of 0.5 gives 82.5, hence 82, and the next line turns that back into 83 /
  // 166 = 0.5. A single-coloured picture ends at 0, and the added 1 then keeps the division below
  // from being by zero.
  const quantisedMaximum = Math.min(82, Math.max(0, Math.floor(strongest * 166 - 0.5)))
  const maximum = (quantisedMaximum + 1) / 166
  const [red, green, blue] = average!.map(toSrgb) as [number, number, number]

  // The result has 28 characters: one for the grid of waves, one for the maximum, four for the
  // average and two for each of the 11 details.
  return [
    base83(COLUMNS - 1 + (ROWS - 1) * 9, 1),
    base83(quantisedMaximum, 1),
    base83(red * 65536 + green * 256 + blue, 4),
    ...details.map((factor) => {
      const [r, g, b] = factor.map((value) => clampedIndex(signedRoot(value / maximum))) as [
        number,
        number,
        number,
      ]
      // Three values of up to 18 make at most 6858, which fits into two digits, as 83 × 83 is
      // 6889.
      return base83(r * 361 + g * 19 + b, 2)
    }),
  ].join("")
}
