import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import { usePagerContext } from "@/components/ComponentsIndex"
import { useStage2Entrance } from "./useStage2Entrance"

/** The slide in view is opaque and at its full size; those beside it dim and shrink as they slide away. */
export const useSlideStyle = (index: number, fade?: SharedValue<number>) => {
  const { totalOffset } = usePagerContext()
  const entrance = useStage2Entrance()

  return useAnimatedStyle(() => {
    const places = [index - 1, index, index + 1]
    const opacity = interpolate(totalOffset.value, places, [0.4, 1, 0.4], Extrapolation.CLAMP)
    const scale = interpolate(totalOffset.value, places, [0.85, 1, 0.85], Extrapolation.CLAMP)
    return {
      opacity: opacity * entrance.value * (1 - (fade?.value ?? 0)),
      transform: [{ translateY: (entrance.value - 1) * 25 }, { scale }],
    }
  }, [index, fade])
}
