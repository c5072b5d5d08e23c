import { useDerivedValue } from "react-native-reanimated"
import { easeOut, getProgress, getStage2EnteringDelay, SECTION_DURATION, useTimeline } from "./timeline"
import { useAppOnboardingData } from "./useAppOnboardingData"

/** From 0 to 1 as the slides come in, after the mock tabs. Call it within an observer. */
export const useStage2Entrance = () => {
  const { entering } = useTimeline()
  const delay = getStage2EnteringDelay(useAppOnboardingData().mockTabBarData.length)
  return useDerivedValue(() => easeOut(getProgress(entering.value, delay, SECTION_DURATION)), [delay])
}
