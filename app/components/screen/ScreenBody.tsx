/*
 * Draws the body of a screen, either fixed or scrolling, with an optional safe area and backdrop.
 * The caller's style goes to the box around the children when fixed, and to the scroll view's
 * content container when scrolling.
 */
import type { ComponentType, PropsWithChildren } from "react"
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native"
import type { Edge } from "react-native-safe-area-context"
import { Box } from "@/components/box/Box"
import { type ReColor, useTheme } from "@/theme/ThemeIndex"
import { SafeAreaBox } from "./SafeAreaBox"

export type ScreenBodyProps = PropsWithChildren<{
  preset?: "fixed" | "scroll"
  safeArea?: boolean
  /** Giving edges turns the safe area on. */
  edges?: readonly Edge[]
  backgroundColor?: ReColor
  /** Drawn beneath the body in place of the background colour. */
  Backdrop?: ComponentType
  style?: StyleProp<ViewStyle>
}>

export const ScreenBody = ({
  preset = "fixed",
  safeArea = false,
  edges,
  backgroundColor = "background",
  Backdrop,
  style,
  children,
}: ScreenBodyProps) => {
  const { colors } = useTheme()
  // With a backdrop the colour is left undefined, as a filled box above it would hide it.
  const color = Backdrop ? undefined : backgroundColor
  // An empty edges array also turns the safe area on, but pads no side. Undefined edges fall
  // through to the defaults of SafeAreaBox.
  const safeAreaProps = { enabled: safeArea || Boolean(edges), edges }

  if (preset === "fixed") {
    return (
      <Box flex={1} backgroundColor={color}>
        {Backdrop && <Backdrop />}
        <SafeAreaBox {...safeAreaProps} width="100%" height="100%" style={[styles.content, style]}>
          {children}
        </SafeAreaBox>
      </Box>
    )
  }
  return (
    <Box flex={1}>
      {Backdrop && <Backdrop />}
      <SafeAreaBox {...safeAreaProps} flex={1} backgroundColor={color}>
        <ScrollView
          style={color && { backgroundColor: colors[color] }}
          contentContainerStyle={[styles.content, style]}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      </SafeAreaBox>
    </Box>
  )
}

const styles = StyleSheet.create({
  content: { justifyContent: "flex-start", alignItems: "stretch" },
})
