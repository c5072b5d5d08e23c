import { StyleSheet } from "react-native"
import { Pressable, type PressableProps } from "./Pressable"

/**
 * Takes the presses on its parent that nothing drawn above it takes. VoiceOver would press what lies over its middle,
 * if it weren't told what to do instead.
 */
export const PressableUnderlay = (props: Omit<PressableProps, "children" | "style">) => (
  <Pressable {...props} onAccessibilityTap={props.onPress as () => void} style={StyleSheet.absoluteFill} />
)
