/*
 * Turns the swipe position from usePopupGestures into the style of a toaster at the bottom edge,
 * and hands the gesture on with the scaled maximum height.
 */
import { useAnimatedStyle } from "react-native-reanimated"
import { useTextScale } from "@/components/input/useTextScale"
import { spacing } from "@/theme/ThemeIndex"
import { TOASTER_MARGIN, TOASTER_MAX_HEIGHT } from "./toasterLayout"
import { usePopupGestures } from "./usePopupGestures"

type ToasterGesturesOptions = { onDismiss?: () => void; bottomInset?: number; timeout?: number }

/** Lets a toaster follow a finger down over the bottom edge. */
export const useToasterGestures = ({ onDismiss, bottomInset = 0, timeout }: ToasterGesturesOptions) => {
  const maxHeight = TOASTER_MAX_HEIGHT * useTextScale()
  // With a text scale of 1 and an inset of 34 this is 110 + 34 = 144.
  const goneAt = bottomInset + maxHeight
  const { gestureHandler, swipeY } = usePopupGestures({
    snapPoints: [0, goneAt],
    onDismiss,
    delay: timeout,
  })
  const restingPlace = spacing[TOASTER_MARGIN] + bottomInset
  // An upward swipe is negative and counts as 0, so the toaster can't be pulled above its resting
  // place.
  const toasterStyle = useAnimatedStyle(
    () => ({
      bottom: restingPlace - Math.max(swipeY.value, 0),
      // Browsers would draw its exit where it last rested.
      display: swipeY.value < goneAt ? "flex" : "none",
    }),
    [restingPlace, goneAt],
  )
  return { gestureHandler, toasterStyle, maxHeight }
}
