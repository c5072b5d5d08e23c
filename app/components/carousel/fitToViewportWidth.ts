import { spacing, WINDOW_WIDTH } from "@/theme/ThemeIndex"

const GAP = spacing.relatedContentMarginLg

const getWidth = (width: number, peek: number) => {
  const available = WINDOW_WIDTH - spacing.screenPadding
  const whole = Math.floor(available / width)
  const rest = (available % (width + GAP)) / width
  if (rest === 0) return available / (whole - peek)
  return rest < peek + 1 / 3 ? available / (whole + 1 - peek) : width
}

/** The size of cards in a row of which the last one peeks in at the screen's edge, by the share `peek`. */
export const fitToViewportWidth = (width: number, height: number, peek = 0.2) => {
  const fitted = Math.min(getWidth(width, peek), WINDOW_WIDTH - 2 * spacing.screenPadding)
  return { height: (fitted * height) / width, width: fitted }
}
