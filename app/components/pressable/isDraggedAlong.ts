import type { GestureResponderEvent } from "react-native"

export const followDrags = () => {}

/** Phones end a press by themselves when the finger moves on. */
export const isDraggedAlong = (_event: GestureResponderEvent) => false
