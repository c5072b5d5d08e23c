import type { ComponentProps } from "react"
import type { ViewProps } from "react-native"
import { createBox } from "@shopify/restyle"
import Animated, { type AnimatedProps } from "react-native-reanimated"
import type { Theme } from "@/theme/ThemeIndex"

/** A `Box` that takes animated styles, and entering, exiting and layout transitions. */
export const AnimatedBox = createBox<Theme, AnimatedProps<ViewProps>>(Animated.View)

export type AnimatedBoxProps = ComponentProps<typeof AnimatedBox>
