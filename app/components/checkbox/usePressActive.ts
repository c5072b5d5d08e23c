/*
 * Wraps a row's press handlers so that they also switch a shared flag, which animated styles can
 * follow without a new render.
 */
import type { GestureResponderEvent } from "react-native"
import { type SharedValue, useSharedValue } from "react-native-reanimated"

export type PressHandlers = {
  onPressIn?: ((event: GestureResponderEvent) => void) | null
  onPressOut?: ((event: GestureResponderEvent) => void) | null
}

/** Lets a whole row light up the control that it holds. */
export const usePressActive = ({ onPressIn, onPressOut }: PressHandlers = {}) => {
  const active = useSharedValue(false)
  return {
    active: active as SharedValue<boolean>,
    onPressIn: (event: GestureResponderEvent) => {
      // The caller's handler runs before the flag changes, here and on release.
      onPressIn?.(event)
      active.set(true)
    },
    onPressOut: (event: GestureResponderEvent) => {
      onPressOut?.(event)
      active.set(false)
    },
  }
}
