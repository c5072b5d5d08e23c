/*
 * Fades a round highlight in and out by using the given progress directly as its opacity.
 */
import { StyleSheet } from "react-native"
import { type DerivedValue, useAnimatedStyle } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { HIGHLIGHT_DIAMETER, HIGHLIGHT_OFFSET } from "./checkboxLayout"

/** The circle behind a pressed checkbox or radio button. */
export const PressHighlight = ({ progress }: { progress: DerivedValue<number> }) => {
  const opacity = useAnimatedStyle(() => ({ opacity: progress.value }))
  return <AnimatedBox backgroundColor="buttonIconPrimaryHighlight" style={[styles.circle, opacity]} />
}

/**
 * Placed absolutely, so the circle takes no room in the layout. A box of 18 and a circle of 32
 * give an offset of -7, which centres it.
 */
const styles = StyleSheet.create({
  circle: {
    position: "absolute",
    top: HIGHLIGHT_OFFSET,
    left: HIGHLIGHT_OFFSET,
    width: HIGHLIGHT_DIAMETER,
    height: HIGHLIGHT_DIAMETER,
    borderRadius: HIGHLIGHT_DIAMETER / 2,
  },
})
