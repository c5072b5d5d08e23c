import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import type { FadeRange } from "./getCoverGeometry"

/** Fades in while the scroll offset passes through the range. */
export const useFadeStyle = (scrollProgress: SharedValue<number>, range: SharedValue<FadeRange>) =>
  useAnimatedStyle(() => ({
    opacity: interpolate(scrollProgress.value, range.value, [0, 1], Extrapolation.CLAMP),
  }))
