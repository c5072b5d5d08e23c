import { useEffect, useRef } from "react"
import type { View } from "react-native"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { borrowFocus } from "./borrowFocus"
import type { OverlayFocus } from "./OverlayFocus"

const FOCUSABLE = "[tabindex]:not([tabindex='-1']), a[href], input, textarea, select, button:not([disabled])"

/** Goes round at either end of the card instead of leaving it. */
const moveFocus = (event: KeyboardEvent, card: HTMLElement) => {
  const controls = [...card.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (control) => control.tabIndex >= 0,
  )
  const [start, end] = event.shiftKey ? [controls.at(-1), controls[0]] : [controls[0], controls.at(-1)]
  const { activeElement } = document
  if (activeElement !== end && !(event.shiftKey && activeElement === card) && end) return

  event.preventDefault()
  start?.focus()
}

/** Keeps the keyboard's focus within the card while it is open, and gives it back afterwards. */
export const useOverlayFocus: OverlayFocus = (onDismiss, isOpen = true) => {
  const cardRef = useRef<View>(null)
  const latestDismiss = useSyncedRef(onDismiss)

  useEffect(() => {
    const card = cardRef.current as unknown as HTMLElement | null
    if (!card || !isOpen) return

    const answerKey = (event: KeyboardEvent) => {
      if (event.key === "Tab") moveFocus(event, card)
      if (event.key === "Escape" && latestDismiss.current) {
        event.stopPropagation()
        latestDismiss.current()
      }
    }
    card.tabIndex = -1
    card.style.outline = "none"
    card.addEventListener("keydown", answerKey)
    const giveBack = borrowFocus(card)

    return () => {
      card.removeEventListener("keydown", answerKey)
      giveBack()
    }
  }, [latestDismiss, isOpen])

  // What had the focus may be gone from the card.
  useEffect(() => {
    const card = cardRef.current as unknown as HTMLElement | null
    if (isOpen && document.activeElement === document.body) card?.focus({ preventScroll: true })
  })

  return { ref: cardRef, role: "dialog", "aria-modal": true }
}
