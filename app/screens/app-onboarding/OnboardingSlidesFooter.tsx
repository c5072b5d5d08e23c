/*
 * Wraps the pager's footer in a style driven by the stage 2 entrance and the leaving clock.
 */
import { useAnimatedStyle } from "react-native-reanimated"
import { PagerFooter } from "@/components/ComponentsIndex"
import { easeOut, getProgress, SECTION_DURATION, useTimeline } from "./timeline"
import { useStage2Entrance } from "./useStage2Entrance"

/** The pager's own footer, which comes and goes by the lower edge. */
export const OnboardingSlidesFooter = () => {
  const { leaving } = useTimeline()
  const entrance = useStage2Entrance()
  const style = useAnimatedStyle(() => {
    // Both factors must be 1 for full presence. At 0.5 the footer is half transparent and sits
    // 12.5 below its place.
    const presence = entrance.value * (1 - easeOut(getProgress(leaving.value, 0, SECTION_DURATION)))
    return { opacity: presence, transform: [{ translateY: (1 - presence) * 25 }] }
  })
  return <PagerFooter style={style} />
}
