/*
 * Draws a label that fills the text's place while at rest, and shrinks and rises once `isActive`
 * holds true. The shared value drives font size and offset inside the animated style, so a change
 * needs no render. Screen readers skip the label, and touches pass through it to what lies
 * beneath.
 */
import { StyleSheet } from "react-native"
import { type SharedValue, useAnimatedStyle, withTiming } from "react-native-reanimated"
import { Box } from "@/components/box/Box"
import { AnimatedText } from "@/components/text/AnimatedText"
import { type ReColor, timings } from "@/theme/ThemeIndex"
import { MAX_TEXT_SCALE, useTextScale } from "./useTextScale"

const RESTING_FONT_SIZE = 16
const RAISED_FONT_SIZE = 13
const RISE = 11.5
const MULTILINE_RISE = 13.5

type FloatingLabelProps = {
  text: string
  color: ReColor
  multiline: boolean
  isActive: SharedValue<boolean>
}

/** Lies over the text's place, and moves up to make room for the text. */
export const FloatingLabel = ({ text, color, multiline, isActive }: FloatingLabelProps) => {
  // The system's text size enlarges fonts by itself but not an offset, so that is scaled here: a
  // text scale of 1.5 would make the single-line rise 11.5 * 1.5 = 17.25.
  const rise = (multiline ? MULTILINE_RISE : RISE) * useTextScale()
  const place = useAnimatedStyle(() => {
    const duration = timings.quick
    return {
      fontSize: withTiming(isActive.value ? RAISED_FONT_SIZE : RESTING_FONT_SIZE, { duration }),
      transform: [{ translateY: withTiming(isActive.value ? -rise : 0, { duration }) }],
    }
  }, [rise])

  return (
    <Box
      aria-hidden
      justifyContent={multiline ? "flex-start" : "center"}
      style={[StyleSheet.absoluteFill, styles.label]}
    >
      <AnimatedText
        text={text}
        variant="bodyMdTemp"
        color={color}
        numberOfLines={1}
        maxFontSizeMultiplier={MAX_TEXT_SCALE}
        style={place}
      />
    </Box>
  )
}

const styles = StyleSheet.create({ label: { pointerEvents: "none" } })
