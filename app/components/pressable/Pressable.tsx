import { Pressable as NativePressable } from "react-native"
import { createPressable } from "./createPressable"

export type { PressableProps } from "./createPressable"

/** The app's one touch target. */
export const Pressable = createPressable(NativePressable)
