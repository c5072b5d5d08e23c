import { useDerivedValue, withTiming } from "react-native-reanimated"
import { easeInCirc, easeOutCubic, timings } from "@/theme/ThemeIndex"
import { useCoverImageContext } from "../CoverImageContext"

const fold = { duration: timings.lightspeed, easing: easeInCirc }
const unfold = { duration: timings.hypersonic, easing: easeOutCubic }

/** Runs to 1 while the cover is collapsed, or the actions still load, and back to 0. */
export const useFoldProgress = (loading: boolean) => {
  const { scrollProgress, coverImgTransitionThreshold } = useCoverImageContext()
  return useDerivedValue<number>(
    () =>
      loading || scrollProgress.value > coverImgTransitionThreshold
        ? withTiming(1, fold)
        : withTiming(0, unfold),
    [loading, scrollProgress, coverImgTransitionThreshold],
  )
}
