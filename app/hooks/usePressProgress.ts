/*
 * Animates a number from a pressed flag. Both are shared values, so that a press doesn't render
 * the component.
 */
import { useCallback } from "react"
import { useDerivedValue, useSharedValue, withTiming } from "react-native-reanimated"
import { easeOutCubic, timings } from "@/theme/ThemeIndex"

/** Runs from 0 to 1 while pressed and back on release, from wherever it stands. */
export const usePressProgress = (duration: number = timings.lightspeed) => {
  const isPressed = useSharedValue(false)
  // Derived from the flag, so that press and release only have to set it, and neither depends on
  // the duration.
  const progress = useDerivedValue(
    () => withTiming(isPressed.value ? 1 : 0, { duration, easing: easeOutCubic }),
    [duration],
  )

  const press = useCallback(() => {
    isPressed.set(true)
  }, [isPressed])
  const release = useCallback(() => {
    isPressed.set(false)
  }, [isPressed])

  return { progress, press, release }
}
