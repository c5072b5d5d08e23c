/*
 * Delays an action by a timer, of which one at most is pending.
 */
import { useEffect, useRef } from "react"
import type { GestureResponderEvent } from "react-native"
import { timings } from "@/theme/ThemeIndex"

type Handler = (event: GestureResponderEvent) => void

/** Lets the press feedback play before the action runs. */
export const usePressAfterFeedback = (onPress: Handler | null | undefined) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // An unmounted component must not act any more.
  useEffect(() => () => clearTimeout(timer.current), [])

  return (event: GestureResponderEvent) => {
    // A second press within the delay replaces the first, so the action runs once.
    clearTimeout(timer.current)
    timer.current = setTimeout(() => onPress?.(event), timings.lightspeed)
  }
}
