/*
 * Draws an arrow as a single filled path. The width follows from the viewBox, 55 * 392 / 354 or
 * about 60.9, so changing HEIGHT scales it without distortion.
 */
import Svg, { Path } from "react-native-svg"
import { colors } from "@/theme/ThemeIndex"

const HEIGHT = 55

/** Drawn by hand, from the lower left up to the right. */
export const Arrow = () => (
  <Svg width={(HEIGHT * 392) / 354} height={HEIGHT} viewBox="0 0 392 354">
    <Path
      fill={colors.appOnboardingTitle}
      d="M22 342C8 338 6 322 11 308C38 226 93 156 168 116C212 92 258 82 303 82L262 42C250 30 252 14 264 8C273 3 283 7 291 14L374 88C386 99 386 111 376 121L301 200C292 209 280 212 271 205C260 197 262 184 271 174L318 114C271 113 225 122 184 146C120 183 72 244 46 316C41 331 36 345 22 342Z"
    />
  </Svg>
)
