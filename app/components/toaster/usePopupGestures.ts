import { useCallback } from "react"
import { Gesture } from "react-native-gesture-handler"
import { useSharedValue, withSpring } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { snapPoint } from "@/utils/snapPoint"
import { Time } from "@/utils/Time"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { useTimeout } from "@/utils/useTimeout"

const DEFAULT_DELAY = 7 * Time.SECOND
const MIN_RESUME_DELAY = 3 * Time.SECOND

const RETURNING = { overshootClamping: true }
/** The last few points take as long as the whole way before them, and nobody sees them. */
const LEAVING = { ...RETURNING, energyThreshold: 0.002 }

export type PopupGesturesOptions = {
  /** Where a swipe can end. At 0 the popup rests, at any other point it has gone. */
  snapPoints: readonly number[]
  onDismiss?: () => void
  delay?: number
}

/** Dismisses a popup by a vertical swipe or after a while. A finger on it holds the time. */
export const usePopupGestures = ({ snapPoints, onDismiss, delay = DEFAULT_DELAY }: PopupGesturesOptions) => {
  const swipeY = useSharedValue(0)
  const startY = useSharedValue(0)

  const latestDismiss = useSyncedRef(onDismiss)
  const dismiss = useCallback(() => latestDismiss.current?.(), [latestDismiss])
  const { pause, start, restart } = useTimeout(delay, dismiss, MIN_RESUME_DELAY)

  const gestureHandler = Gesture.Pan()
    .onBegin(() => {
      scheduleOnRN(pause)
    })
    .onStart(() => {
      startY.value = swipeY.value
    })
    .onUpdate(({ translationY }) => {
      swipeY.value = startY.value + translationY
    })
    .onEnd(({ velocityY }) => {
      const destination = snapPoint(swipeY.value, velocityY, snapPoints)
      const isLeaving = destination !== 0
      swipeY.value = withSpring(destination, isLeaving ? LEAVING : RETURNING, (isFinished) => {
        if (isLeaving && isFinished) scheduleOnRN(dismiss)
      })
    })
    .onFinalize(() => {
      scheduleOnRN(start)
    })

  return { gestureHandler, swipeY, resetTimer: restart }
}
