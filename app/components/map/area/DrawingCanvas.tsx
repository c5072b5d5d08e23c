/*
 * Records a one-finger stroke as points and draws it as an SVG path while it grows. The points
 * live in a shared value that the gesture callbacks write and the animated path reads, so React
 * state plays no part. Only a finished stroke that has points is handed to onStroke.
 */
import { useMemo } from "react"
import { StyleSheet, View } from "react-native"
import { Gesture, GestureDetector } from "react-native-gesture-handler"
import Animated, { useAnimatedProps, useSharedValue } from "react-native-reanimated"
import Svg, { Path } from "react-native-svg"
import { scheduleOnRN } from "react-native-worklets"
import type { Point } from "@/platform/map/contract"
import { useTheme } from "@/theme/ThemeIndex"
import { useSyncedRef } from "@/utils/useSyncedRef"

const AnimatedPath = Animated.createAnimatedComponent(Path)

/** Lies over the map and takes its gestures. The stroke follows the finger without any render. */
export const DrawingCanvas = ({ onStroke }: { onStroke: (stroke: Point[]) => void }) => {
  const { colors } = useTheme()
  const stroke = useSharedValue<Point[]>([])
  const latestOnStroke = useSyncedRef(onStroke)

  // Built once, as finish reads the newest onStroke through the ref; a new callback from the
  // parent does not replace the gesture in mid-stroke.
  const gesture = useMemo(() => {
    const finish = (points: Point[]) => latestOnStroke.current(points)
    return Gesture.Pan()
      .activeOffsetX([0, 0])
      .activeOffsetY([0, 0])
      .maxPointers(1)
      .onStart(() => {
        // Points are dropped only here, so a finished stroke stays drawn until the next one
        // starts.
        stroke.set([])
      })
      .onUpdate(({ x, y }) => {
        // Adds to the array in place, where a copy at each move would cost more the longer the
        // stroke gets.
        stroke.modify((points) => {
          "worklet"
          points.push({ x, y })
          return points
        })
      })
      .onEnd((_, isFinished) => {
        // The gesture callbacks run on the UI thread, while finish belongs to the React Native one
        // and has to be scheduled there.
        if (isFinished && stroke.value.length) scheduleOnRN(finish, stroke.value)
      })
  }, [stroke, latestOnStroke])

  const animatedProps = useAnimatedProps(() => {
    // Pairs that follow the first one after M count as lines: (10, 20) and (15, 25) give "M10 20
    // 15 25".
    const coordinates = stroke.value.map(({ x, y }) => `${x} ${y}`)
    return { d: coordinates.length ? `M${coordinates.join(" ")}` : "" }
  })

  return (
    <GestureDetector gesture={gesture}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width="100%" height="100%">
          <AnimatedPath
            animatedProps={animatedProps}
            stroke={colors.mapAreaSelectPolygonStroke}
            strokeWidth={3}
            fill="none"
          />
        </Svg>
      </View>
    </GestureDetector>
  )
}
