import type { ComponentType, RefAttributes } from "react"
import { Pressable as NativePressable, type View } from "react-native"
import Animated, { type AnimatedProps } from "react-native-reanimated"
import { createPressable, type PressableProps } from "./createPressable"

const AnimatedTarget = Animated.createAnimatedComponent(NativePressable) as unknown as typeof NativePressable

/** A `Pressable` that takes animated styles, and entering, exiting and layout transitions. */
export const AnimatedPressable = createPressable(AnimatedTarget) as unknown as ComponentType<
  AnimatedProps<PressableProps> & RefAttributes<View>
>
