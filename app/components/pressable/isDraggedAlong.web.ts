import type { GestureResponderEvent } from "react-native"

const MAX_DISTANCE = 10

const getCentre = (element: Element) => {
  const { left, top, width, height } = element.getBoundingClientRect()
  return { x: left + width / 2, y: top + height / 2 }
}

let grabbed: { element: Element; x: number; y: number } | undefined
document.addEventListener(
  "pointerdown",
  ({ target }) => {
    grabbed = target instanceof Element ? { element: target, ...getCentre(target) } : undefined
  },
  true,
)

/** Whether the pointer has dragged away what it stands on, such as a sheet. Browsers take that for a click. */
export const isDraggedAlong = ({ nativeEvent }: GestureResponderEvent) => {
  // Keys come without a native event, or as a click that counts no presses.
  const click = nativeEvent as unknown as UIEvent | undefined
  if (!grabbed || click?.type !== "click" || click.detail === 0) return false
  const { x, y } = getCentre(grabbed.element)
  return Math.hypot(x - grabbed.x, y - grabbed.y) > MAX_DISTANCE
}
