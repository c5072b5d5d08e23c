import { Extrapolation, interpolate } from "react-native-reanimated"

/** The slide in view is opaque and at its full size; those beside it dim and shrink as they slide away. */
export const getSlidePresence = (index: number, totalOffset: number) => {
  "worklet"
  const places = [index - 1, index, index + 1]
  return {
    opacity: interpolate(totalOffset, places, [0.4, 1, 0.4], Extrapolation.CLAMP),
    scale: interpolate(totalOffset, places, [0.85, 1, 0.85], Extrapolation.CLAMP),
  }
}
