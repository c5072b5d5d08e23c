import { useEffect } from "react"
import { StyleSheet } from "react-native"
import { Easing, ReduceMotion, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated"
import { AnimatedBox } from "@/components/ComponentsIndex"
import { Time } from "@/utils/Time"
import { useTimeout } from "@/utils/useTimeout"

const DURATION = 3 * Time.SECOND

/** Draws the eye to what it lies over, and fades. */
export const HighlightFrame = ({ onEnd }: { onEnd: () => void }) => {
  const opacity = useSharedValue(0.8)
  const style = useAnimatedStyle(() => ({ opacity: opacity.value }))
  useEffect(() => {
    // Nothing moves here, and without the fade there would be nothing to see.
    opacity.set(
      withTiming(0, { duration: DURATION, easing: Easing.linear, reduceMotion: ReduceMotion.Never }),
    )
  }, [opacity])
  useTimeout(DURATION, onEnd)

  return (
    <AnimatedBox
      testID="onboarding-highlight"
      pointerEvents="none"
      borderWidth={4}
      borderColor="mapAreaSelectPolygonStroke"
      style={[StyleSheet.absoluteFill, style]}
    />
  )
}
