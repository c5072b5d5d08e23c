import { useFocusEffect } from "@react-navigation/native"
import { useCallback, useEffect, useRef } from "react"

import { useAppFocus } from "@/utils/navigation/useAppFocus"
import { useSyncedRef } from "@/utils/useSyncedRef"

export type FocusTrigger = "screen_focus" | "app_focus"

/** A condition is a value, or a function that gives one. */
export const isMet = (condition: unknown) => (typeof condition === "function" ? condition() : condition)

/**
 * Calls back when the screen gains focus again, and when the app returns to the foreground while the screen
 * has focus. Each condition must hold then.
 */
export const useFocusEvent = (callback: (trigger: FocusTrigger) => void, conditions: unknown[] = []) => {
  const isFirstShow = useRef(true)
  const isFocused = useRef(false)
  const notify = useSyncedRef((trigger: FocusTrigger) => {
    if (conditions.every(isMet)) callback(trigger)
  })

  useFocusEffect(
    useCallback(() => {
      if (!isFirstShow.current) notify.current("screen_focus")
      isFocused.current = true
      return () => {
        isFocused.current = false
      }
    }, [notify]),
  )

  useEffect(() => {
    isFirstShow.current = false
  }, [])

  useAppFocus(
    useCallback(() => {
      if (isFocused.current) notify.current("app_focus")
    }, [notify]),
  )
}
