/*
 * Draws the wordmark as four filled paths, one for each letter. The height follows from the width
 * by the viewBox's proportions: 125 * 39 / 98 is about 49.7.
 */
import Svg, { Path } from "react-native-svg"
import { colors } from "@/theme/ThemeIndex"

const WIDTH = 125

const K =
  "M8 4L8 35A4 4 0 0 1 0 35L0 4A4 4 0 0 1 8 4Z" +
  "M29.57 6.56L16.67 22.06A4 4 0 0 1 10.53 16.94L23.43 1.44A4 4 0 0 1 29.57 6.56Z" +
  "M19.75 17.32L29.85 32.82A4 4 0 0 1 23.15 37.18L13.05 21.68A4 4 0 0 1 19.75 17.32Z"
const I =
  "M33.9 4.6A4.6 4.6 0 1 1 43.1 4.6A4.6 4.6 0 1 1 33.9 4.6Z" +
  "M42.5 18L42.5 35A4 4 0 0 1 34.5 35L34.5 18A4 4 0 0 1 42.5 18Z"
const V =
  "M53.56 16.18L62.26 33.18A4 4 0 0 1 55.14 36.82L46.44 19.82A4 4 0 0 1 53.56 16.18Z" +
  "M70.96 19.82L62.26 36.82A4 4 0 0 1 55.14 33.18L63.84 16.18A4 4 0 0 1 70.96 19.82Z"
/**
 * The inner circle is drawn in the opposite direction to the outer one. Under the default nonzero
 * fill rule, that is what leaves the hole open.
 */
const O =
  "M73 26.5A12.5 12.5 0 1 1 98 26.5A12.5 12.5 0 1 1 73 26.5Z" +
  "M80.5 26.5A5 5 0 1 0 90.5 26.5A5 5 0 1 0 80.5 26.5Z"

/** The brand's wordmark. */
export const KivoOrange = () => (
  <Svg role="img" aria-label="Kivo" width={WIDTH} height={(WIDTH * 39) / 98} viewBox="0 0 98 39" fill="none">
    {[K, I, V, O].map((letter) => (
      <Path key={letter} d={letter} fill={colors.accentPrimary} />
    ))}
  </Svg>
)
