/*
 * Ties an element's opacity to the press progress, and wraps the owner's handlers so that a press
 * both moves the progress and reaches them.
 */
import type { GestureResponderEvent } from "react-native"
import { useAnimatedStyle } from "react-native-reanimated"
import { usePressProgress } from "@/hooks/usePressProgress"

type Handler = ((event?: GestureResponderEvent) => void) | null

type IconButtonFeedbackOptions = { duration?: number; onPressIn?: Handler; onPressOut?: Handler }

/** Lights up an element while it is pressed. */
export const useIconButtonFeedback = ({
  duration,
  onPressIn,
  onPressOut,
}: IconButtonFeedbackOptions = {}) => {
  const { progress, press, release } = usePressProgress(duration)
  const feedback = useAnimatedStyle(() => ({ opacity: progress.value }))

  return {
    feedback,
    // The event may be missing, so that code can play the feedback too; it is handed on as it
    // came.
    onPressIn: (event?: GestureResponderEvent) => {
      press()
      onPressIn?.(event)
    },
    onPressOut: (event?: GestureResponderEvent) => {
      release()
      onPressOut?.(event)
    },
  }
}
