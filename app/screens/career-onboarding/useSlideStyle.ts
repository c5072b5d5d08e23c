/*
 * Turns the pager's shared offset into a slide's opacity and scale, in a worklet that runs again
 * as the offset changes, without a React render.
 */
import { useAnimatedStyle } from "react-native-reanimated"
import { getSlidePresence, usePagerContext } from "@/components/ComponentsIndex"

export const useSlideStyle = (index: number) => {
  const { totalOffset } = usePagerContext()
  return useAnimatedStyle(() => {
    const { opacity, scale } = getSlidePresence(index, totalOffset.value)
    return { opacity, transform: [{ scale }] }
  }, [index])
}
