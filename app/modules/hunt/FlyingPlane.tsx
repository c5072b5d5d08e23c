/*
 * Flies a drawn plane across an area along a fixed path. One shared value runs from 0 to 1, and
 * the animated style looks up position and rotation for it in the tables below, without rendering
 * the component again.
 */
import { useEffect } from "react"
import {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated"
import Svg, { Path } from "react-native-svg"
import { AnimatedBox } from "@/components/ComponentsIndex"
import { WINDOW_WIDTH } from "@/theme/ThemeIndex"

/**
 * Milliseconds, as is the duration.
 */
const START = 2000
const DURATION = 15_000
const SIZE = 72

/** The way in shares of the area's width and height, with where the nose points, in degrees. */
const stops = [0, 0.15, 0.3, 0.45, 0.6, 0.75, 0.9, 1]
/**
 * The tables are read in parallel with `stops` and need the same length. Values below 0 or above 1
 * lie outside the area: on a window 400 wide, the plane goes from -120 to 520.
 */
const left = [-0.3, 0.1, 0.5, 0.85, 0.7, 0.3, 0.55, 1.3]
const top = [0.5, 0.3, 0.15, 0.35, 0.65, 0.55, 0.3, 0.05]
/**
 * Runs on past 180 to 335, the same heading as -25, because a drop to -25 would spin the plane
 * backwards.
 */
const turn = [-20, -25, 0, 80, 190, 250, 335, 335]

/** Takes its time to cross the celebration, with a loop on the way. */
export const FlyingPlane = ({ areaHeight }: { areaHeight: number }) => {
  const progress = useSharedValue(0)
  // Linear, so that the spacing of the stops alone sets the pace.
  useEffect(
    () => progress.set(withDelay(START, withTiming(1, { duration: DURATION, easing: Easing.linear }))),
    [progress],
  )
  // Halfway to the second stop, at 0.075, the left share is -0.1. The rotation comes last, so the
  // moves follow the screen's axes and not the plane's.
  const flight = useAnimatedStyle(() => ({
    transform: [
      { translateX: WINDOW_WIDTH * interpolate(progress.value, stops, left) },
      { translateY: areaHeight * interpolate(progress.value, stops, top) },
      { rotate: `${interpolate(progress.value, stops, turn)}deg` },
    ],
  }))
  // Lets touches through, so the plane doesn't block what lies beneath it.
  return (
    <AnimatedBox position="absolute" top="0%" left={0} pointerEvents="none" style={flight}>
      <Svg width={SIZE} height={SIZE} viewBox="-15 -50 75 100">
        <Path
          fill="#FFFFFF"
          d="M50 0c4 0 7 3 7 7 0 5-7 7-14 7H28L10 42H2l8-28H-8l-8 9h-7l5-16-5-16h7l8 9H10L2-28h8L28 0Z"
        />
      </Svg>
    </AnimatedBox>
  )
}
