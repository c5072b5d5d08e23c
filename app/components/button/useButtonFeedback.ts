/*
 * Blends a pressable's background, border and scale along one progress value that press and
 * release drive. Theme names are looked up on each render, and the animated style reads the
 * colours together with the progress.
 */
import type { GestureResponderEvent } from "react-native"
import { interpolateColor, useAnimatedStyle } from "react-native-reanimated"
import { pressScale } from "@/hooks/pressScale"
import type { FeedbackOptions } from "@/hooks/useFeedback"
import { usePressProgress } from "@/hooks/usePressProgress"
import { type ReColor, useTheme } from "@/theme/ThemeIndex"

export type ButtonFeedbackOptions = FeedbackOptions & {
  backgroundColor?: ReColor
  activeBackgroundColor?: ReColor
  borderColor?: ReColor
  activeBorderColor?: ReColor
}

/** The press animation of a pressable with a background and a border: it shrinks and changes colour. */
export const useButtonFeedback = ({
  backgroundColor = "background",
  activeBackgroundColor = "transparent",
  borderColor = "transparent",
  activeBorderColor = "transparent",
  duration,
  onPressIn,
  onPressOut,
  ...scales
}: ButtonFeedbackOptions) => {
  const { colors } = useTheme()
  const { scaleX, scaleY } = pressScale(scales)
  const { progress, press, release } = usePressProgress(duration)

  const backgrounds = [colors[backgroundColor], colors[activeBackgroundColor]]
  const borders = [colors[borderColor], colors[activeBorderColor]]
  // Halfway, at progress 0.5, a scaleX of 0.97 gives 1 + 0.5 * -0.03 = 0.985. The dependencies
  // list the colours one by one, because the arrays are new on each render.
  const feedback = useAnimatedStyle(
    () => ({
      backgroundColor: interpolateColor(progress.value, [0, 1], backgrounds),
      borderColor: interpolateColor(progress.value, [0, 1], borders),
      transform: [
        { scaleX: 1 + progress.value * (scaleX - 1) },
        { scaleY: 1 + progress.value * (scaleY - 1) },
      ],
    }),
    [...backgrounds, ...borders, scaleX, scaleY],
  )

  // The handlers start the animation before they call the owner's; `activateFeedback` and
  // `deactivateFeedback` move it without calling those.
  return {
    onPressIn: (event: GestureResponderEvent) => {
      press()
      onPressIn?.(event)
    },
    onPressOut: (event: GestureResponderEvent) => {
      release()
      onPressOut?.(event)
    },
    activateFeedback: press,
    deactivateFeedback: release,
    feedback,
  }
}
