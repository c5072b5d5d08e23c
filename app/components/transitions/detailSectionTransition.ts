import { Easing } from "react-native-reanimated"
import { timings } from "@/theme/ThemeIndex"

export const DETAIL_SECTION_TRANSITION_DURATION = "slowish"

// The ease-out cubic curve in the one form that browsers understand as well.
const easeOutCubic = Easing.bezier(0.33, 1, 0.68, 1)

interface Animation {
  easing(curve: typeof easeOutCubic): this
  duration(milliseconds: number): this
}

/** The common way in which sections appear, go and change size. */
export const detailSectionTransition = <Kind extends Animation>(
  animation: Kind | (new () => Kind),
  enabled = true,
) => {
  if (!enabled) return undefined
  const builder = typeof animation === "function" ? new animation() : animation
  return builder.easing(easeOutCubic).duration(timings[DETAIL_SECTION_TRANSITION_DURATION])
}
