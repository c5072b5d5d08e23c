import type { ComponentProps } from "react"
import Animated from "react-native-reanimated"
import { Pressable } from "./Pressable"

export const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

export type AnimatedPressableProps = ComponentProps<typeof AnimatedPressable>
