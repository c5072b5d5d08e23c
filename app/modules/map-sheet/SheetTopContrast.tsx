/*
 * Lays a shadow-coloured strip over the top of the screen and fades it by a shared value, on the
 * UI thread and without rendering again.
 */
import { StyleSheet } from "react-native"
import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import type { BoxProps } from "@/components/box/Box"
import { AnimatedBox } from "@/components/ComponentsIndex"
import { MODAL_HEADER_HEIGHT_WITH_PADDING } from "@/theme/ThemeIndex"

const SHADE = 0.4

/**
 * The value is measured against the inset and the strip's height, so it has to be a distance from
 * the top in the same unit.
 */
type SheetTopContrastProps = BoxProps & { panProgress: SharedValue<number> }

/** Darkens the status bar as the sheet's upper edge nears it. */
export const SheetTopContrast = ({ panProgress, ...rest }: SheetTopContrastProps) => {
  const { top } = useSafeAreaInsets()
  const height = top + MODAL_HEADER_HEIGHT_WITH_PADDING
  // With an inset of 50 and a height of 110, a value of 110 gives opacity 0, 80 gives 0.2 and 50
  // gives 0.4.
  const shade = useAnimatedStyle(() => ({
    opacity: interpolate(panProgress.value, [top, height], [SHADE, 0]),
  }))
  return (
    <AnimatedBox
      pointerEvents="none"
      backgroundColor="shadow"
      width="100%"
      height={height}
      style={[styles.top, shade]}
      {...rest}
    />
  )
}

const styles = StyleSheet.create({ top: { position: "absolute", top: 0, left: 0 } })
