import { useState } from "react"
import { Gesture } from "react-native-gesture-handler"
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { DEVICE_PLATFORM } from "@/platform/device/device"

/** Zooming by a pinch, and from the first pinch on moving by a finger, until a pinch ends below full size. */
export const useZoom = () => {
  const [isPanEnabled, setIsPanEnabled] = useState(false)
  const scale = useSharedValue(1)
  const baseScale = useSharedValue(1)
  const translateX = useSharedValue(0)
  const translateY = useSharedValue(0)

  const reset = () => {
    "worklet"
    scale.value = withSpring(1)
    baseScale.value = 1
    translateX.value = withSpring(0)
    translateY.value = withSpring(0)
    scheduleOnRN(setIsPanEnabled, false)
  }
  const settle = () => {
    "worklet"
    if (scale.value < 1) reset()
    else baseScale.value = scale.value
  }

  const pinch = Gesture.Pinch()
    .onStart(() => {
      scheduleOnRN(setIsPanEnabled, true)
    })
    .onUpdate((event) => {
      scale.value = baseScale.value * event.scale
    })
    .onEnd(settle)

  const pan = Gesture.Pan()
    .enabled(isPanEnabled)
    .onUpdate((event) => {
      translateX.value = event.translationX
      translateY.value = event.translationY
    })

  // Takes two fingers as soon as they move: Android's list around the image would have them before a pinch is clear.
  const twoFingers = Gesture.Pan().minPointers(2).minDistance(0)

  const zoomed = useAnimatedStyle(() => ({
    transform: [{ scale: scale.value }, { translateX: translateX.value }, { translateY: translateY.value }],
  }))

  return {
    gesture: Gesture.Simultaneous(pinch, pan, ...(DEVICE_PLATFORM === "android" ? [twoFingers] : [])),
    zoomed,
    isPanEnabled,
    /** The same by steps, for wheels and keys. */
    steps: {
      isZoomed: () => isPanEnabled,
      zoomBy: (factor: number) => {
        setIsPanEnabled(true)
        scale.set(baseScale.get() * factor)
        settle()
      },
      moveBy: (x: number, y: number) => {
        translateX.set(translateX.get() + x / scale.get())
        translateY.set(translateY.get() + y / scale.get())
      },
      reset,
    },
  }
}
