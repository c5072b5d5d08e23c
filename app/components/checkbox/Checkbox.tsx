/*
 * Draws a checkbox in one of three looks: an empty outline, a filled box with a tick, or a filled
 * box with a bar. The press flag from the row becomes a progress between 0 and 1, which drives
 * both the circle behind the box and the colour of the outline. It handles no presses itself and
 * is hidden from screen readers.
 */
import { memo } from "react"
import { StyleSheet } from "react-native"
import { interpolateColor, type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import Svg, { Path, Polyline, Rect } from "react-native-svg"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box, type BoxProps } from "@/components/box/Box"
import { useTheme } from "@/theme/ThemeIndex"
import { CHECKBOX_SIZE } from "./checkboxLayout"
import { PressHighlight } from "./PressHighlight"
import { useFlagProgress } from "./useFlagProgress"

/** "partial": some of a group, but not all. */
export type CheckboxValue = boolean | "partial" | undefined

/**
 * Two shapes in one path: a rounded square of 18 by 18 and a bar within it. The even-odd fill rule
 * turns the bar into a hole, so what lies behind shows through. The numbers fit CHECKBOX_SIZE and
 * must change with it.
 */
const PARTIAL =
  "M2 0H16A2 2 0 0 1 18 2V16A2 2 0 0 1 16 18H2A2 2 0 0 1 0 16V2A2 2 0 0 1 2 0Z" +
  "M5 8A1 1 0 0 0 5 10H13A1 1 0 0 0 13 8Z"

export type CheckboxProps = Omit<BoxProps, "children"> & {
  /**
   * False and undefined both draw the empty outline.
   */
  value?: CheckboxValue
  /** Whether the row that holds the box is pressed. */
  active?: SharedValue<boolean>
  disabled?: boolean
}

/** The drawn box. The row that holds it takes the presses, and tells screen readers of it. */
export const Checkbox = memo(({ value, active, disabled = false, ...box }: CheckboxProps) => {
  const { colors } = useTheme()
  // Without a press flag the progress stays at 0.
  const progress = useFlagProgress(active)
  // The colours at progress 0 and 1. The disabled pair is the same colour twice, so a press can't
  // change the outline.
  const outlineColors = disabled
    ? [colors.checkboxDisabled, colors.checkboxDisabled]
    : [colors.checkbox, colors.accentPrimary]
  // The colours are also the dependencies, so a change of theme or of disabled reaches the
  // animated style.
  const outline = useAnimatedStyle(
    () => ({ borderColor: interpolateColor(progress.value, [0, 1], outlineColors) }),
    outlineColors,
  )
  const fill = disabled ? colors.checkboxDisabled : colors.accentPrimary

  return (
    <Box aria-hidden width={CHECKBOX_SIZE} height={CHECKBOX_SIZE} {...box}>
      <PressHighlight progress={progress} />
      {value ? (
        <Svg width={CHECKBOX_SIZE} height={CHECKBOX_SIZE} viewBox={`0 0 ${CHECKBOX_SIZE} ${CHECKBOX_SIZE}`}>
          {value === "partial" ? (
            <Path d={PARTIAL} fill={fill} fillRule="evenodd" />
          ) : (
            <>
              <Rect width={CHECKBOX_SIZE} height={CHECKBOX_SIZE} rx={4} fill={fill} />
              <Polyline
                points="4.5,9.7 7.35714,12.5 13.5,5.5"
                fill="none"
                stroke={colors.checkboxCheckmark}
                strokeWidth={2}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            </>
          )}
        </Svg>
      ) : (
        <AnimatedBox borderRadius="xxs" style={[styles.outline, outline]} />
      )}
    </Box>
  )
})
Checkbox.displayName = "Checkbox"

const styles = StyleSheet.create({ outline: { flex: 1, borderWidth: 2 } })
