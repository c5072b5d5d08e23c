/*
 * Closes what floats above a page on Escape or on a press elsewhere. The document listens for both
 * while it is open, and `stays` stops presses on the floating element before they get that far.
 */
import { useEffect } from "react"
import { useEvent } from "@/utils/useEvent"
import type { Dismissal } from "./Dismissal"

const stays: ReturnType<Dismissal> = { onPointerDown: (event) => event.stopPropagation() }

export const useDismissal: Dismissal = (isOpen, onDismiss) => {
  const dismiss = useEvent(onDismiss)

  useEffect(() => {
    // While closed, no listeners are set; on closing or unmounting, the cleanup takes them away.
    if (!isOpen) return
    const answerKey = ({ key }: KeyboardEvent) => {
      if (key === "Escape") dismiss()
    }
    document.addEventListener("keydown", answerKey)
    document.addEventListener("pointerdown", dismiss)
    return () => {
      document.removeEventListener("keydown", answerKey)
      document.removeEventListener("pointerdown", dismiss)
    }
  }, [isOpen, dismiss])

  return stays
}
