/*
 * Turns touches into a scale transform: pressing in and out drives one progress value, and the
 * animated style works out both scales from it.
 */
import type { GestureResponderEvent } from "react-native"
import { useAnimatedStyle } from "react-native-reanimated"
import { pressScale, type PressScaleOptions } from "./pressScale"
import { usePressProgress } from "./usePressProgress"

export type PressHandler = ((event: GestureResponderEvent) => void) | null

export type FeedbackOptions = PressScaleOptions & {
  duration?: number
  onPressIn?: PressHandler
  onPressOut?: PressHandler
}

/** Shrinks an element slightly while a finger is on it. */
export const useFeedback = (options: FeedbackOptions = {}) => {
  const { scaleX, scaleY } = pressScale(options)
  const { progress, press, release } = usePressProgress(options.duration)

  // At progress 0 both scales are 1, at 1 they are those of pressScale: a scaleX of 0.96 gives
  // 0.98 halfway.
  const feedback = useAnimatedStyle(
    () => ({
      transform: [
        { scaleX: 1 + progress.value * (scaleX - 1) },
        { scaleY: 1 + progress.value * (scaleY - 1) },
      ],
    }),
    [scaleX, scaleY],
  )

  // The caller's handler, which may be null, runs after the feedback has begun.
  const onPressIn = (event: GestureResponderEvent) => {
    press()
    options.onPressIn?.(event)
  }
  const onPressOut = (event: GestureResponderEvent) => {
    release()
    options.onPressOut?.(event)
  }

  return { onPressIn, onPressOut, feedback }
}
