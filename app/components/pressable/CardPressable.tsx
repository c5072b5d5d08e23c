import type { PropsWithChildren } from "react"
import { StyleSheet } from "react-native"
import { Box, type BoxProps } from "@/components/box/Box"
import { Pressable, type PressableProps } from "./Pressable"

export type CardPressableProps = PropsWithChildren<
  Omit<BoxProps, "children" | "aria-label"> & { "aria-label": string; onPress?: PressableProps["onPress"] }
>

/**
 * A card that can be pressed and holds buttons of its own. The press area lies beneath the content: screen readers
 * and keyboards reach no button within a button. What of the content is no button lets presses through with
 * `pointerEvents="none"`.
 */
export const CardPressable = ({ "aria-label": label, onPress, children, ...layout }: CardPressableProps) => (
  <Box {...layout}>
    <Pressable aria-label={label} onPress={onPress} style={StyleSheet.absoluteFill} />
    {children}
  </Box>
)
