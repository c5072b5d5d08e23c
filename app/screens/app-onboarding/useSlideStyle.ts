/*
 * Joins the pager's position and the entrance into one animated style for a slide.
 */
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import { getSlidePresence, usePagerContext } from "@/components/ComponentsIndex"
import { useStage2Entrance } from "./useStage2Entrance"

/** The slides come in with the tour's second stage. */
export const useSlideStyle = (index: number, fade?: SharedValue<number>) => {
  const { totalOffset } = usePagerContext()
  const entrance = useStage2Entrance()

  return useAnimatedStyle(() => {
    const { opacity, scale } = getSlidePresence(index, totalOffset.value)
    // The opacities multiply, so one at 0 hides the slide. At an entrance of 0.6 it stands 10
    // above its place.
    return {
      opacity: opacity * entrance.value * (1 - (fade?.value ?? 0)),
      transform: [{ translateY: (entrance.value - 1) * 25 }, { scale }],
    }
  }, [index, fade])
}
