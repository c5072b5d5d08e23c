import { useFocusEffect } from "@react-navigation/native"
import { useCallback, useEffect, useRef } from "react"

import { useAppFocus } from "@/utils/navigation/useAppFocus"
import { useSyncedRef } from "@/utils/useSyncedRef"

export type FocusTrigger = "screen_focus" | "app_focus"

/**
 * Calls back when the screen gains focus again, and when the app returns to the foreground while the screen
 * has focus. Each condition, a value or a function that gives one, must hold then.
 */
export const useFocusEvent = (callback: (trigger: FocusTrigger) => void, conditions: unknown[] = []) => {
  const isFirstShow = useRef(true)
  const isFocused = useRef(false)
  const latest = useSyncedRef({ callback, conditions })

  const notify = useCallback(
    (trigger: FocusTrigger) => {
      const isMet = (condition: unknown) => (typeof condition === "function" ? condition() : condition)
      if (latest.current.conditions.every(isMet)) latest.current.callback(trigger)
    },
    [latest],
  )

  useFocusEffect(
    useCallback(() => {
      if (!isFirstShow.current) notify("screen_focus")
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
      if (isFocused.current) notify("app_focus")
    }, [notify]),
  )
}
