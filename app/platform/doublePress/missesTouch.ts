import { getControl } from "./getControl"

let touch: { path: EventTarget[]; x: number; y: number } | undefined

window.addEventListener(
  "pointerdown",
  (event) => {
    touch = { path: event.composedPath(), x: event.clientX, y: event.clientY }
  },
  { capture: true },
)

/**
 * Whether a lifted finger clicks what has come between it and what it touched, such as the backdrop of a menu that a
 * long press has opened. Another target alone doesn't tell: some browsers click the button that a finger just missed.
 */
export const missesTouch = ({ pointerType, target }: PointerEvent) => {
  if (pointerType !== "touch" || !touch) return false
  // What was touched may have been drawn anew since. Then, what held it counts.
  const touched = touch.path.find((place): place is Element => place instanceof Element && place.isConnected)
  const control = touched && getControl(touched)
  const places = [target as Node, document.elementFromPoint(touch.x, touch.y)]
  return control !== undefined && !places.some((place) => control.contains(place))
}
