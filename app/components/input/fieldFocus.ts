import type { GestureResponderEvent } from "react-native"

/** On phones a press on something else leaves the focus in the field. */
export const keepsFieldFocus: object = {}

export const returnFocusToField = (_event: GestureResponderEvent) => {}

/** Keeps the touches that start on a text input from the pressable around it. */
export const claimsTouches: object = { onStartShouldSetResponder: () => true }

/** For what holds a text input whose first press is the frame's. */
export const leavesTouchesToFrame: object = { pointerEvents: "none" }
