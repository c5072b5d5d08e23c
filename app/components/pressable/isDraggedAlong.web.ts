import type { GestureResponderEvent } from "react-native"

type Place = { x: number; y: number }

const MAX_DISTANCE = 10

const getCentre = (element: Element): Place => {
  const { left, top, width, height } = element.getBoundingClientRect()
  return { x: left + width / 2, y: top + height / 2 }
}

const isFar = (from: Place, to: Place) => Math.hypot(to.x - from.x, to.y - from.y) > MAX_DISTANCE

let grabbed: { element: Element; centre: Place; pointer: Place } | undefined

/** To be called before the first press. */
export const followDrags = () =>
  document.addEventListener(
    "pointerdown",
    ({ target, clientX, clientY }) => {
      grabbed =
        target instanceof Element
          ? { element: target, centre: getCentre(target), pointer: { x: clientX, y: clientY } }
          : undefined
    },
    true,
  )

/**
 * Whether the pointer has dragged away what it stands on, such as a sheet. Browsers take that for a click. What moves
 * under a still pointer, as something above it has loaded, is pressed all the same.
 */
export const isDraggedAlong = ({ nativeEvent }: GestureResponderEvent) => {
  // Keys come without a native event, or as a click that counts no presses.
  const click = nativeEvent as unknown as MouseEvent | undefined
  if (!grabbed || click?.type !== "click" || click.detail === 0) return false
  const pointer = { x: click.clientX, y: click.clientY }
  return isFar(grabbed.pointer, pointer) && isFar(grabbed.centre, getCentre(grabbed.element))
}
