/*
 * Fills its parent with a gradient of two theme colours, kept in a constant outside the component
 * so that each render passes the same array.
 */
import { StyleSheet } from "react-native"
import { LinearGradient } from "expo-linear-gradient"
import { colors } from "@/theme/ThemeIndex"

const gradient = [
  colors.fullScreenMessageBackgroundGradientStart,
  colors.fullScreenMessageBackgroundGradientEnd,
] as const

/** The gradient behind messages that fill the screen. */
export const FullScreenMessageBackdrop = () => (
  <LinearGradient colors={gradient} style={StyleSheet.absoluteFill} />
)
