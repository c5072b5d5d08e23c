/*
 * Draws a radio button's ring and dot, and animates them. The pressed and selected flags each
 * become a progress through `useFlagProgress`: the first goes to the highlight, the second drives
 * the ring's colour and the dot's opacity. It handles no presses itself.
 */
import { memo } from "react"
import { StyleSheet } from "react-native"
import { interpolateColor, type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box, type BoxProps } from "@/components/box/Box"
import { PressHighlight } from "@/components/checkbox/PressHighlight"
import { useFlagProgress } from "@/components/checkbox/useFlagProgress"
import { useTheme } from "@/theme/ThemeIndex"
import { DOT_SIZE, RADIO_SIZE } from "./radioLayout"

export type RadioProps = Omit<BoxProps, "children"> & {
  selected?: boolean
  /** Whether the row that holds the ring is pressed. */
  active?: SharedValue<boolean>
  disabled?: boolean
}

/** The drawn ring with its dot. The row that holds it takes the presses, and tells screen readers of it. */
export const Radio = memo(({ selected = false, active, disabled = false, ...box }: RadioProps) => {
  const { colors } = useTheme()
  const pressProgress = useFlagProgress(active)
  const selectionProgress = useFlagProgress(selected)
  // A disabled ring has the same colour at both ends, so a change of selection shows only in its
  // dot.
  const ringColors = disabled
    ? [colors.checkboxDisabled, colors.checkboxDisabled]
    : [colors.checkbox, colors.accentPrimary]
  // The colours themselves are the dependencies, so the style follows a change of theme or of
  // `disabled`, while a new array with the same colours changes nothing.
  const ring = useAnimatedStyle(
    () => ({ borderColor: interpolateColor(selectionProgress.value, [0, 1], ringColors) }),
    ringColors,
  )
  // The dot stays mounted at opacity 0, so that it can fade out as well as in.
  const dot = useAnimatedStyle(() => ({ opacity: selectionProgress.value }))

  return (
    <Box aria-hidden width={RADIO_SIZE} height={RADIO_SIZE} {...box}>
      <PressHighlight progress={pressProgress} />
      <AnimatedBox style={[styles.radio, ring]}>
        <AnimatedBox
          backgroundColor={disabled ? "checkboxDisabled" : "accentPrimary"}
          style={[styles.dot, dot]}
        />
      </AnimatedBox>
    </Box>
  )
})
// The arrow function within `memo` has no name that developer tools could show.
Radio.displayName = "Radio"

const styles = StyleSheet.create({
  radio: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderRadius: RADIO_SIZE / 2,
  },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2 },
})
