/*
 * Draws a round face with two hands and turns them endlessly. Both hands read one shared value
 * that runs from 0 to 1, so they can't drift apart.
 */
import { useEffect } from "react"
import { StyleSheet } from "react-native"
import { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box } from "@/components/box/Box"
import type { ReColor } from "@/theme/ThemeIndex"
import { Time } from "@/utils/Time"

const SIZE = 44
const SPEED = 0.7
const HOUR_HAND_TURNS = 1 / 6

/** A clock whose hands turn, for a wait that has a known end. */
export const ClockSpinner = ({ color }: { color: ReColor }) => {
  const turns = useSharedValue(0)
  useEffect(() => {
    // One cycle is one turn of the hour hand: 1 s / 0.7 / (1 / 6) is about 8.57 s, in which the
    // minute hand turns six times.
    const duration = Time.SECOND / SPEED / HOUR_HAND_TURNS
    // The jump from 1 back to 0 can't be seen, because both hands have made whole turns by then:
    // 2160 and 360 degrees.
    turns.value = withRepeat(withTiming(1, { duration, easing: Easing.linear }), -1)
  }, [turns])

  const minuteHand = useAnimatedStyle(() => ({
    transform: [{ rotate: `${turns.value * (360 / HOUR_HAND_TURNS)}deg` }],
  }))
  const hourHand = useAnimatedStyle(() => ({ transform: [{ rotate: `${90 + turns.value * 360}deg` }] }))

  return (
    <Box width={SIZE} height={SIZE} alignItems="center" justifyContent="center">
      <Box style={styles.face} borderColor={color}>
        <AnimatedBox style={[styles.hand, minuteHand]}>
          <Box width={2} height={9} backgroundColor={color} />
        </AnimatedBox>
        <AnimatedBox style={[styles.hand, hourHand]}>
          <Box width={2} height={6} marginTop="xxs" backgroundColor={color} />
        </AnimatedBox>
      </Box>
    </Box>
  )
}

/**
 * The border leaves 24 points inside the face, so the middle of a hand lies at 3 + 18 / 2 = 12.
 */
const styles = StyleSheet.create({
  face: { width: 28, height: 28, borderRadius: 14, borderWidth: 2 },
  /** As high as the face, so that it turns about the middle. */
  hand: { position: "absolute", top: 3, left: 3, width: 18, height: 18, alignItems: "center" },
})
