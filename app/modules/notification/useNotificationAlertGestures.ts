/*
 * Turns the vertical swipe of the shared popup gestures into the banner's top offset.
 */
import { useAnimatedStyle } from "react-native-reanimated"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { NOTIFICATION_HEIGHT } from "@/components/notification/notificationLayout"
import { usePopupGestures } from "@/components/toaster/usePopupGestures"
import { spacing } from "@/theme/ThemeIndex"

/** Lets the banner follow a finger up over the top edge. */
export const useNotificationAlertGestures = (onDismiss: () => void) => {
  const top = useSafeAreaInsets().top + spacing.screenPadding
  // With a top of 60 and a height of 80 this is -140, which puts the banner's top at -80 and its
  // lower edge just at 0.
  const goneAt = -(top + NOTIFICATION_HEIGHT)
  const { gestureHandler, swipeY, resetTimer } = usePopupGestures({ snapPoints: [goneAt, 0], onDismiss })
  // Positive swipes count as 0, so the banner can't be pulled below its resting place.
  const alertStyle = useAnimatedStyle(() => ({ top: top + Math.min(swipeY.value, 0) }), [top])
  return { gestureHandler, alertStyle, resetTimer }
}
