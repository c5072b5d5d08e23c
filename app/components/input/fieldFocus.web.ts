import type { MouseEvent } from "react"
import type { GestureResponderEvent } from "react-native"

const FIELDS = "input, textarea"

const isField = (target: EventTarget) => target instanceof Element && target.matches(FIELDS)

/** For the frame: a browser takes the focus from the field when something else is clicked. */
export const keepsFieldFocus: object = {
  onMouseDown: (event: MouseEvent) => {
    if (!isField(event.target)) event.preventDefault()
  },
}

/** For a button that goes away when it is pressed: the keyboard's focus would go with it. */
export const returnFocusToField = ({ nativeEvent, currentTarget }: GestureResponderEvent) => {
  const isByPointer = (nativeEvent as unknown as UIEvent).detail > 0
  if (isByPointer) return
  let frame = currentTarget as unknown as HTMLElement | null
  while (frame && !frame.querySelector(FIELDS)) frame = frame.parentElement
  frame?.querySelector<HTMLElement>(FIELDS)?.focus()
}

/** Keeps the clicks on a text input that has the focus from the pressable around it. */
export const claimsTouches: object = {
  onStartShouldSetResponder: () => true,
  onClick: (event: MouseEvent) => {
    if (event.target === document.activeElement) event.stopPropagation()
  },
}

/** For what holds a text input whose first press is the frame's: it gives the focus, or doesn't. */
export const leavesTouchesToFrame: object = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
}
