/*
 * Turns the list's offset and heights into a vertical shift for the bar. A reaction compares each
 * scrolled distance with the one before and adds the difference to clampedY, which slideBar keeps
 * in range and barStyle negates. The caller feeds in y and both heights.
 */
import { useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated"
import { getScrolledDistance, slideBar } from "./slideBar"

/** Slides a bar out of sight as the list beneath it scrolls down, and back in as soon as it scrolls up. */
export const useSlidingBar = () => {
  const y = useSharedValue(0)
  const contentHeight = useSharedValue(0)
  const scrollViewHeight = useSharedValue(0)
  const clampedY = useSharedValue(0)

  useAnimatedReaction(
    () => ({
      distance: getScrolledDistance({
        y: y.value,
        contentHeight: contentHeight.value,
        scrollViewHeight: scrollViewHeight.value,
      }),
      canScroll: contentHeight.value > scrollViewHeight.value,
    }),
    (position, previous) => {
      // A list that fits brings the bar back, since no scroll could. previous is null on the first
      // run, which therefore adds nothing; an unchanged distance is skipped so that a new height
      // alone does not cut off showBar's animation.
      if (!position.canScroll) clampedY.value = 0
      else if (previous && position.distance !== previous.distance)
        clampedY.value = slideBar(clampedY.value, position.distance - previous.distance)
    },
  )
  const barStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -clampedY.value }] }))

  return {
    y,
    barStyle,
    setContentHeight: (height: number) => contentHeight.set(height),
    setScrollViewHeight: (height: number) => scrollViewHeight.set(height),
    showBar: () => clampedY.set(withTiming(0)),
  }
}
